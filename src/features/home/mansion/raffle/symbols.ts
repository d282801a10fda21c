import { dal } from '#core/dal';

export const REELS = 3;

/** `kind_id` of a row's `kind_id_reels`. */
const symbolOf = (show: string): string => show.split('_').slice(0, 2).join('_');

/** Fills the reels that are left with symbols that none of them has yet. */
export function withFillers(given: readonly string[]): string[] {
  const shows = [...dal.tploader.homeRaffleTpl.showMap];
  const fillers = shows.filter(([, reels]) => reels !== 1).map(([show]) => symbolOf(show));
  const symbols = [...given];
  while (symbols.length < REELS) {
    const unused = fillers.filter(symbol => !symbols.includes(symbol));
    const choice = unused.length > 0 ? unused : dal.tploader.homeRaffleTpl.allShowList;
    symbols.push(choice[Math.floor(Math.random() * choice.length)]);
  }
  return symbols;
}

/** What the reels stop on for a row. */
export function symbolsFor(show: string): string[] {
  const reels = Number(show.split('_')[2]);
  return withFillers(Array.from({ length: reels }, () => symbolOf(show)));
}
