/** Packs PNG files tighter, without changing a pixel. It takes a while, so several of these work side by side: `squeezeAll`. */
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { availableParallelism } from 'node:os';
import { Worker, isMainThread, parentPort } from 'node:worker_threads';

/**
 * @param {readonly Buffer[]} pictures
 * @returns {Promise<Buffer[]>}
 */
export async function squeezeAll(pictures) {
  const packed = /** @type {Buffer[]} */ ([]);
  let next = 0;
  const workers = Array.from(
    { length: Math.min(availableParallelism(), pictures.length) },
    // A worker is plain JavaScript: what the main thread loads at its start is not for it
    () => new Worker(new URL(import.meta.url), { execArgv: [] }),
  );
  await Promise.all(
    workers.map(
      (worker) =>
        new Promise((resolve, reject) => {
          let at = next++;
          worker.on('error', reject);
          worker.on('message', (smaller) => {
            if (smaller) {
              packed[at] = Buffer.from(smaller);
              at = next++;
            }
            if (at < pictures.length) worker.postMessage(pictures[at]);
            else resolve(worker.terminate());
          });
        }),
    ),
  );
  return packed;
}

if (!isMainThread && parentPort) {
  const codec = createRequire(import.meta.url).resolve('@jsquash/oxipng/codec/pkg/squoosh_oxipng.js');
  const { default: load, optimise } = await import(codec);
  await load(readFileSync(codec.replace('.js', '_bg.wasm')));
  parentPort.on('message', (picture) => parentPort?.postMessage(optimise(picture, 2, false, true)));
  parentPort.postMessage(null);
}
