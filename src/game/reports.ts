/**
 * What clips report. A frame script knows that Mom has put the plate down; what follows from it is decided floors above, in the
 * moves of the level, which enter their answers here when the level starts.
 */
export type Answers<Report extends string = string> = { readonly [What in Report]?: () => void };

/** The answers of the level in play. */
export const answers: Record<string, () => void> = {};

/** A level enters its answers, in place of those of the level before. Two answers to one report would be a race. */
export function enterAnswers(all: readonly (Answers | undefined)[]): void {
  for (const what of Object.keys(answers)) delete answers[what];
  for (const some of all)
    for (const [what, answer] of Object.entries(some ?? {})) {
      if (answers[what]) throw new Error(`Two moves answer ${what}`);
      answers[what] = answer!;
    }
}

/** A clip reports what has just happened. Nobody need care. */
export function report(what: string): void {
  answers[what]?.();
}
