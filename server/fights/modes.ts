import type { EFightType } from '#enums';
import type { FightRecordResp } from '#protocol/fight';
import type { Draft } from '#protocol/wire';
import type { Player } from '../frame/Player';
import type { Outcome } from './Outcome';
import type { Verdict } from './results';

/**
 * Pays, and pushes the mode's state. It must never refuse, since it is also called for a fight that was given up, even
 * during a login.
 */
export type Settle<About> = (player: Player, about: About, outcome: Outcome) => Verdict;

export interface ModeExtras {
  /** The list of fights that can be replayed; `id` is the stage or seat that was asked for. */
  records?(player: Player, id: number): Draft<Pick<FightRecordResp, 'records' | 'info3'>>;
}

/** Filled as the features' files are loaded, so that a stored fight finds its mode after a restart. */
export const modes = new Map<EFightType, ModeExtras & { readonly settle?: Settle<never> }>();

/**
 * Declares the list of a mode's records. Only for modes without a `fightMode`, whose fights are all computed by the
 * server.
 */
export function listRecords(fightType: EFightType, records: ModeExtras['records']): void {
  modes.set(fightType, { records });
}
