/** A line to the game's server as on a train: slow, and now and then cut. */
import { connect, createServer, type AddressInfo, type Socket } from 'node:net';
import { after } from 'node:test';

const bytesPerMillisecond = 500;

export async function onTrain(address: string) {
  const ends = new Set<Socket>();
  let isCut = false;
  const server = createServer((page) => {
    const host = connect(Number(new URL(address).port));
    for (const end of [page, host]) {
      ends.add(end);
      end.on('error', () => {});
      end.on('close', () => {
        ends.delete(end);
        page.destroy();
        host.destroy();
      });
    }
    if (isCut) page.destroy();
    page.pipe(host);
    host.on('data', (bytes) => {
      page.write(bytes);
      host.pause();
      setTimeout(() => host.resume(), bytes.length / bytesPerMillisecond);
    });
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const cut = (now: boolean) => {
    isCut = now;
    if (isCut) for (const end of ends) end.destroy();
  };
  after(() => {
    cut(true);
    server.close();
  });
  return { address: `http://localhost:${(server.address() as AddressInfo).port}/`, cut };
}
