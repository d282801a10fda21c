import { dal } from '#core/dal';
import type { FightType } from '../setup/FightType';

export const swordPeak: FightType = {
  music: 'fight_boss',
  refresh: setUp => dal.arena.evtLJFWindowResetUpdate.trigger({ battleFinal: !setUp?.isReplay }),
};
