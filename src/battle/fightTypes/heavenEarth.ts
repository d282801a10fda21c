import { dal } from '#core/dal';
import type { FightType } from '../setup/FightType';

export const heavenEarth: FightType = {
  ground: 116,
  refresh: () => dal.heavenEarth.GetHeavenEarthInfo(),
};
