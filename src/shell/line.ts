/** The line to the game's files. On a train it is weak, and sometimes gone: whatever is lost is asked for again. */

/** How often a file is asked for while others come. Then the game does without it. */
const tries = 5;
const longestPause = 8000;

/** A file that has come. As long as it does not come again there is no line, and no other file loses a try. */
let known = '';

export async function fetchFile(address: string): Promise<Response> {
  const answer = await fetch(address);
  // An app's own scheme may tell no status
  if (!answer.ok && answer.status !== 0) throw new Error(`${answer.status} ${answer.statusText}`);
  known ||= address;
  return answer;
}

/** Loads until it succeeds. Before anything has come at all, it never gives up. */
export async function insist<T>(what: string, load: () => Promise<T>): Promise<T> {
  for (let lost = 1; ; lost++) {
    try {
      return await load();
    } catch (error) {
      console.error(`${what} has not loaded`, error);
      if (known && lost >= tries) throw error;
    }
    await moment(Math.min(250 * 2 ** lost, longestPause));
    if (known) await (isBack ??= untilKnownComes());
  }
}

let isBack: Promise<void> | undefined;

async function untilKnownComes(): Promise<void> {
  const comes = () =>
    fetch(known, { cache: 'no-cache' })
      .then((answer) => answer.text())
      .catch(() => null);
  while ((await comes()) === null) await moment(1000);
  isBack = undefined;
}

/** Is over at once when the connection returns. */
const moment = (length: number) =>
  new Promise<unknown>((resolve) => {
    setTimeout(resolve, length);
    addEventListener('online', resolve, { once: true });
  });
