/**
 * All pictures in one file: one request is faster than nine hundred. Pictures that it lacks, or that this browser can't decode
 * from it, are requested by their own addresses.
 */
import { fetchFile, retry } from './connection.ts';
import type { Asset } from './loaders.ts';

export class Pack {
  private readonly awaited = new Map<string, (file?: Blob) => void>();
  private readonly files: ReadonlyMap<string, Promise<Blob | undefined>>;

  constructor(address: string, pictures: readonly Asset[]) {
    this.files = new Map(pictures.map(({ id }) => [id, new Promise((resolve) => this.awaited.set(id, resolve))]));
    // A retry reads from the start, but browsers have cached the part that had loaded and only request the rest
    void retry(address, async () => this.read(await fetchFile(address)))
      .catch(() => {})
      .then(() => this.awaited.forEach((give) => give()));
  }

  /** A picture's file as soon as it has loaded, or undefined if the pack can't provide it. */
  async file(id: string): Promise<Blob | undefined> {
    return this.files.get(id);
  }

  /** The format: the list's length in four bytes, the list of ids and lengths as JSON, then the pictures one after the other. */
  private async read({ body }: Response): Promise<void> {
    const take = byteReader(body!);
    const [length] = new Uint32Array((await take(4)).buffer);
    const list: [id: string, length: number][] = JSON.parse(new TextDecoder().decode(await take(length!)));
    for (const [id, length] of list) {
      const file = new Blob([await take(length)]);
      this.awaited.get(id)?.(file);
      this.awaited.delete(id);
    }
  }
}

/** Returns a function that reads the given number of bytes from the stream. */
function byteReader(stream: ReadableStream<Uint8Array>): (length: number) => Promise<Uint8Array<ArrayBuffer>> {
  const reader = stream.getReader();
  let buffered = new Uint8Array(0);
  return async (length) => {
    const parts = [buffered];
    let count = buffered.length;
    while (count < length) {
      const { value } = await reader.read();
      if (!value) throw new Error('The file is incomplete');
      parts.push(value as Uint8Array<ArrayBuffer>);
      count += value.length;
    }
    if (parts.length > 1) {
      buffered = new Uint8Array(count);
      let at = 0;
      for (const part of parts) {
        buffered.set(part, at);
        at += part.length;
      }
    }
    const piece = buffered.slice(0, length);
    buffered = buffered.subarray(length);
    return piece;
  };
}
