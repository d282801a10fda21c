import type { Plan } from '../../maps/builder/Plan';
import { autumn } from './autumn';
import { borrower } from './borrower';
import { lampNight } from './lampNight';
import { ledger } from './ledger';
import { ninthLamp } from './ninthLamp';
import { oneBreath } from './oneBreath';

/** One for each station, in their order. `marks.ts` says what their marks mean. */
export const plans: readonly Plan[] = [lampNight, borrower, autumn, ledger, ninthLamp, oneBreath];
