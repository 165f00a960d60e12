/** Ends a tool that cannot do what it is asked, and says why. */
export function fail(reason: string): never {
  console.error(reason);
  process.exit(1);
}
