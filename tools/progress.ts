/**
 * Tells how far a long work has come: on a screen in one line that counts up and then goes, in a log once, before it begins.
 * What it gives is to be called after each step.
 */
export function progress(what: string, steps: number): () => void {
  const { stderr } = process;
  if (!stderr.isTTY) {
    if (steps) stderr.write(`${what}: ${steps}\n`);
    return () => {};
  }
  let done = 0;
  return () => stderr.write(++done < steps ? `\r${what}: ${done} of ${steps}` : '\r\x1b[K');
}
