/** Loads files over a connection that may be slow or lost at times, as on a train: files that fail are requested again. */

/** How often a file is requested while others load. After that the game goes on without it, if it can. */
const tries = 5;
export const longestPause = 8000;

/** The first file that loaded. While it fails to load again we are offline, and other files don't use up their tries. */
let known = '';

/** The connection counts as dead after this many milliseconds without a byte of any file: it can fail without an error. */
const silence = 15_000;

/** When the last byte arrived, of any file. */
let heard = 0;

/**
 * Waits for a promise until the connection counts as dead. Then it rejects and cancels all requests of the page: new ones would
 * queue behind them.
 */
export async function whileHeard<T>(coming: Promise<T>): Promise<T> {
  const start = performance.now();
  let watch: ReturnType<typeof setInterval>;
  const silent = new Promise<never>((_, reject) => {
    watch = setInterval(() => {
      if (performance.now() - Math.max(start, heard) < silence) return;
      stop();
      reject(new Error('The line is silent'));
    }, 1000);
  });
  return Promise.race([coming, silent]).finally(() => clearInterval(watch));
}

/** Files without a version in their address may be cached, but are revalidated each time. */
export async function fetchFile(
  address: string,
  tell?: (share: number) => void,
  cache: RequestCache = address.includes('?v=') ? 'default' : 'no-cache',
): Promise<Response> {
  const answer = await whileHeard(fetch(address, { cache }));
  // An app's own URL scheme may report no status
  if (!answer.ok && answer.status !== 0) throw new Error(`${answer.status} ${answer.statusText}`);
  known ||= address;
  const length = Number(answer.headers.get('Content-Length'));
  let come = 0;
  const reader = answer.body!.getReader();
  const body = new ReadableStream<Uint8Array>({
    async pull(to) {
      const { done, value } = await whileHeard(reader.read());
      heard = performance.now();
      if (done) return to.close();
      if (length) tell?.(Math.min(0.99, (come += value.length) / length));
      to.enqueue(value);
    },
  });
  return new Response(body, { headers: answer.headers });
}

/** Retries until `load` succeeds. It never gives up a file that the game needs, nor any file before a first one has loaded. */
export async function insist<T>(what: string, load: () => Promise<T>, isNeeded = false): Promise<T> {
  for (let lost = 1; ; lost++) {
    try {
      return await load();
    } catch (error) {
      console.error(`${what} has not loaded`, error);
      if (known && lost >= tries && !isNeeded) throw error;
    }
    await moment(Math.min(250 * 2 ** lost, longestPause));
    if (known) await (isBack ??= untilKnownComes());
  }
}

let isBack: Promise<void> | undefined;

async function untilKnownComes(): Promise<void> {
  const comes = () =>
    fetchFile(known, undefined, 'no-cache')
      .then((answer) => answer.text())
      .catch(() => null);
  while ((await comes()) === null) await moment(1000);
  isBack = undefined;
}

/** Waits this many milliseconds, but no longer than until the connection returns. */
export const moment = (length: number) =>
  new Promise<unknown>((resolve) => {
    setTimeout(resolve, length);
    addEventListener('online', resolve, { once: true });
  });
