/** Builds the game and serves it on this machine: `npm start`, or with a port of your own `PORT=3000 npm start`. */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { createGzip } from 'node:zlib';
import { www } from './art-folder.ts';
import { buildAll } from './build.ts';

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

export function serve(port: number): Promise<Server> {
  const server = createServer((request, response) => {
    const [address] = request.url!.split('?') as [string];
    const file = join(www, address === '/' ? 'index.html' : address);
    // The game's files have plain names; whatever else is asked for does not exist, least of all outside their folder
    if (!/^(\/[\w-][\w.-]*)*\/?$/.test(address) || !existsSync(file) || !statSync(file).isFile()) {
      response.writeHead(404).end();
      return;
    }
    const type = types[extname(file)] ?? 'application/octet-stream';
    response.setHeader('Content-Type', type);
    // Asked again each time, so that a new build shows at once
    response.setHeader('Cache-Control', 'no-cache');
    if (/^(text|application)/.test(type)) {
      response.setHeader('Content-Encoding', 'gzip');
      createReadStream(file).pipe(createGzip()).pipe(response);
    } else createReadStream(file).pipe(response);
  });
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, '127.0.0.1', () => resolve(server));
  });
}

if (import.meta.url === pathToFileURL(process.argv[1] ?? '').href) {
  await buildAll();
  const { PORT } = process.env;
  const server = await (PORT ? serve(Number(PORT)) : serve(8080).catch(() => serve(0)));
  console.log(`Pemma Tidora plays at http://localhost:${(server.address() as AddressInfo).port}`);
}
