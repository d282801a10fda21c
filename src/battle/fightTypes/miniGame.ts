import type { FightType } from '../setup/FightType';

export const miniGame: FightType = {
  // The mini-game brings its own screens back.
  leave() {},
};
