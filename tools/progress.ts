/**
 * Shows the progress of a long task: in a terminal as a line that counts up and then disappears, in a log as one line at the
 * start. Call the returned function after each step.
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
