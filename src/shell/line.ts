/** The line to the game's files. On a train it is weak, and sometimes gone: whatever is lost is asked for again. */

/** How often a file is asked for while others come. Then the game does without it, if it can. */
const tries = 5;
export const longestPause = 8000;

/** A file that has come. As long as it does not come again there is no line, and no other file loses a try. */
let known = '';

/** Milliseconds without a byte of any file after which nothing more will come: a connection can die without a word. */
const silence = 15_000;

/** When a byte last came. */
let heard = 0;

/**
 * Waits for what comes, until the line is silent. Then everything that is under way is broken off: what is asked for again would
 * queue behind it.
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

/** What bears no version may be kept by the browser, but whether it is still good only the server can tell. */
export async function fetchFile(
  address: string,
  tell?: (share: number) => void,
  cache: RequestCache = address.includes('?v=') ? 'default' : 'no-cache',
): Promise<Response> {
  const answer = await whileHeard(fetch(address, { cache }));
  // An app's own scheme may tell no status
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

/** Loads until it succeeds. It never gives up what there is no game without, nor anything before something has come at all. */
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

/** Is over at once when the connection returns. */
export const moment = (length: number) =>
  new Promise<unknown>((resolve) => {
    setTimeout(resolve, length);
    addEventListener('online', resolve, { once: true });
  });
