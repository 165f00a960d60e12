/** Builds the game and serves it on this machine: `npm start`, or `PORT=3000 npm start` for another port. */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { pipeline } from 'node:stream';
import { pathToFileURL } from 'node:url';
import { createGzip } from 'node:zlib';
import { www } from './folders.ts';
import { buildGame } from './build.ts';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.css': 'text/css',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.txt': 'text/plain; charset=utf-8',
  '.map': 'application/json',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.mp3': 'audio/mpeg',
  '.woff2': 'font/woff2',
  '.woff': 'font/woff',
};

/** Looks for each file in these folders, in this order. */
export function serve(port: number, folders: readonly string[] = [www]): Promise<Server> {
  const server = createServer((request, response) => {
    const [address] = request.url!.split('?') as [string];
    // All files of the game match this pattern. It also rules out paths that lead out of the folder
    const isPlain = /^(\/[\w-][\w.-]*)*\/?$/.test(address);
    const files = folders.map((folder) => join(folder, address === '/' ? 'index.html' : address));
    const file = isPlain && files.find((file) => existsSync(file) && statSync(file).isFile());
    if (!file) {
      response.writeHead(404).end();
      return;
    }
    const type = types[extname(file)] ?? 'application/octet-stream';
    response.setHeader('Content-Type', type);
    // Browsers have to revalidate each time, so that a new build shows at once
    response.setHeader('Cache-Control', 'no-cache');
    // An aborted request, or a file that a new build has just replaced, must not crash the server
    const done = () => {};
    if (/^text|json$/.test(type)) {
      response.setHeader('Content-Encoding', 'gzip');
      pipeline(createReadStream(file), createGzip(), response, done);
    } else pipeline(createReadStream(file), response, done);
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => resolve(server));
  });
}

/** Serves on the port in `PORT` or, without one, on 8080 or any free port. Returns the address. */
export async function serveSomewhere(folders?: readonly string[]): Promise<string> {
  const { PORT } = process.env;
  const server = await (PORT ? serve(Number(PORT), folders) : serve(8080, folders).catch(() => serve(0, folders)));
  return `http://localhost:${(server.address() as AddressInfo).port}`;
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  await buildGame();
  console.log(`Pemma Tidora plays at ${await serveSomewhere()}`);
}
