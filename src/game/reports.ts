/**
 * What clips report. A frame script knows that Mom has put the plate down. What follows from it is decided by the level's moves,
 * which register their answers here when the level starts.
 */
export type Answers<Report extends string = string> = { readonly [What in Report]?: () => void };

/** The answers of the level in play. */
export const answers: Record<string, () => void> = {};

/** Registers a level's answers in place of the previous level's. Each report can have only one answer. */
export function registerAnswers(all: readonly (Answers | undefined)[]): void {
  for (const what of Object.keys(answers)) delete answers[what];
  for (const some of all)
    for (const [what, answer] of Object.entries(some ?? {})) {
      if (answers[what]) throw new Error(`Two moves answer ${what}`);
      answers[what] = answer!;
    }
}

/** Called by clips when something has happened. Reports without an answer are ignored. */
export function report(what: string): void {
  answers[what]?.();
}
