/**
 * A connection to the game's server as on a train: slow, and broken by a tunnel after `bytesBefore` bytes. In the tunnel all
 * sockets are closed or, if `isSilent`, hang without an error.
 */
import { connect, createServer, type AddressInfo, type Socket } from 'node:net';
import { after } from 'node:test';

const bytesPerMillisecond = 500;

export async function startTrainProxy(address: string, bytesBefore: number, isSilent: boolean) {
  const ends = new Set<Socket>();
  let come = 0;
  let isOver = false;
  const isInTunnel = () => come >= bytesBefore && !isOver;
  let enter: () => void;
  const tunnel = new Promise<void>((resolve) => (enter = resolve));
  const cut = () => ends.forEach((end) => end.destroy());

  const server = createServer((page) => {
    const host = connect(Number(new URL(address).port));
    let isLost = isInTunnel();
    for (const end of [page, host]) {
      ends.add(end);
      end.on('error', () => {});
      end.on('close', () => {
        ends.delete(end);
        if (isLost && isSilent) return;
        page.destroy();
        host.destroy();
      });
    }
    if (isLost && !isSilent) page.destroy();
    page.pipe(host);
    host.on('data', (bytes) => {
      come += bytes.length;
      isLost ||= isInTunnel();
      if (isLost) {
        if (!isSilent) cut();
        enter();
        return;
      }
      page.write(bytes);
      host.pause();
      setTimeout(() => host.resume(), bytes.length / bytesPerMillisecond);
    });
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  after(() => {
    cut();
    server.close();
  });
  return { address: `http://localhost:${(server.address() as AddressInfo).port}/`, tunnel, leave: () => (isOver = true) };
}
