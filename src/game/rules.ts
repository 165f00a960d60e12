/**
 * What the clips tell the rules. A frame script knows that Mom has put the plate down; what follows from it is decided
 * floors above, in a level's rules, which enter their answers here when the level starts.
 */
export interface Rules {
  /** A hint bubble has opened: its wish can be fulfilled from now on. */
  actHintH(): void;
  actHintM(): void;

  // The kitchen
  momCameIn(): void;
  soapDone(): void;
  momWashUDone(): void;
  utensilCleaned(): void;
  dropInWetRack(): void;
  washUComplete(): void;
  canPemma1Help(): void;
  momSaidHelp1(): void;
  dryUtensilDrop(): void;
  dishDryDone(): void;
  lickingDone(): void;
  catCame(): void;
  catMilkDone(): void;
  scoldKitty(): void;
  milkBowlDropped(): void;
  bananaDropped(): void;
  needHelpMom(): void;
  letsEnjoy(): void;
  pemmaAteIceC(): void;
  pemmaTookIceC(): void;
  momAteIceC(): void;
  chairSet(): void;
  cupPlaced(): void;
  momTookDish(): void;
  placedSalad(): void;
  pemmaHangedSpoon(): void;
  momPlacedDish(): void;
  pemmaSaidOk(): void;
  giveUtensils(): void;
  waitKitty(): void;
  momSurprise(): void;
  watMom(): void;
  iceCDropped(): void;

  // The living room
  gonnaCleanTV(): void;
  watzRemaining(): void;

  // The garden
  pemma1thinkDone(): void;

  /** Pemma has finished a thought; nothing follows from it. */
  thinkingDone(): void;
}

/** The answers of the level in play. */
export const answers: Partial<Rules> = {};

/** A level enters its answers, in place of those of the level before. */
export function answer(...all: (Partial<Rules> | undefined)[]): void {
  for (const what of Object.keys(answers) as (keyof Rules)[]) delete answers[what];
  Object.assign(answers, ...all);
}

/** A clip tells what has just happened. Nobody need care. */
export function tell(what: keyof Rules): void {
  answers[what]?.();
}
