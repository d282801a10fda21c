import type { Plan } from '../../maps/builder/Plan';
import { autumn } from './autumn';
import { borrower } from './borrower';
import { lampNight } from './lampNight';
import { ledger } from './ledger';
import { ninthLamp } from './ninthLamp';
import { oneBreath } from './oneBreath';

/** Columns left empty: the game reads a tile with both coordinates below this as "no place yet". */
export const MARGIN = 10;

/** One for each station, in their order. `marks.ts` says what their marks mean. */
export const plans: readonly Plan[] = [lampNight, borrower, autumn, ledger, ninthLamp, oneBreath];
