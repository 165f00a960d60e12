/** Loads files over a connection that may be slow or lost at times, as on a train: files that fail are requested again. */

/** How often a file is requested while others load. After that the game goes on without it, if it can. */
const maxTries = 5;
export const longestPause = 8000;

/** The first file that loaded. While it fails to load again we are offline, and other files don't use up their tries. */
let firstLoaded = '';

/** The connection counts as dead after this many milliseconds without a byte of any file: it can fail without an error. */
const longestSilence = 15_000;

/** When the last byte arrived, of any file. */
let lastByteAt = 0;

/**
 * Waits for a promise until the connection counts as dead. Then it rejects and cancels all requests of the page: new ones would
 * queue behind them.
 */
export async function whileConnected<T>(promise: Promise<T>): Promise<T> {
  const start = performance.now();
  let watch: ReturnType<typeof setInterval>;
  const silent = new Promise<never>((_, reject) => {
    watch = setInterval(() => {
      if (performance.now() - Math.max(start, lastByteAt) < longestSilence) return;
      stop();
      reject(new Error('No data arrives any more'));
    }, 1000);
  });
  return Promise.race([promise, silent]).finally(() => clearInterval(watch));
}

/** Files without a version in their address may be cached, but are revalidated each time. */
export async function fetchFile(
  address: string,
  report?: (share: number) => void,
  cache: RequestCache = address.includes('?v=') ? 'default' : 'no-cache',
): Promise<Response> {
  const answer = await whileConnected(fetch(address, { cache }));
  // An app's own URL scheme may report no status
  if (!answer.ok && answer.status !== 0) throw new Error(`${answer.status} ${answer.statusText}`);
  firstLoaded ||= address;
  const length = Number(answer.headers.get('Content-Length'));
  let received = 0;
  const reader = answer.body!.getReader();
  const body = new ReadableStream<Uint8Array>({
    async pull(to) {
      const { done, value } = await whileConnected(reader.read());
      lastByteAt = performance.now();
      if (done) return to.close();
      if (length) report?.(Math.min(0.99, (received += value.length) / length));
      to.enqueue(value);
    },
  });
  return new Response(body, { headers: answer.headers });
}

/** Retries until `load` succeeds. It never gives up a file that the game needs, nor any file before a first one has loaded. */
export async function retry<T>(what: string, load: () => Promise<T>, isNeeded = false): Promise<T> {
  for (let failures = 1; ; failures++) {
    try {
      return await load();
    } catch (error) {
      console.error(`${what} has not loaded`, error);
      if (firstLoaded && failures >= maxTries && !isNeeded) throw error;
    }
    await delay(Math.min(250 * 2 ** failures, longestPause));
    if (firstLoaded) await (reconnection ??= untilOnline());
  }
}

let reconnection: Promise<void> | undefined;

async function untilOnline(): Promise<void> {
  const probe = () =>
    fetchFile(firstLoaded, undefined, 'no-cache')
      .then((answer) => answer.text())
      .catch(() => null);
  while ((await probe()) === null) await delay(1000);
  reconnection = undefined;
}

/** Waits this many milliseconds, but no longer than until the connection returns. */
export const delay = (length: number) =>
  new Promise<unknown>((resolve) => {
    setTimeout(resolve, length);
    addEventListener('online', resolve, { once: true });
  });
