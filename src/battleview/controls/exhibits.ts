import { dal } from '#core/dal';
import { EFightType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { playReadyFight } from './testing';

export const exhibits: Exhibits = {
  ControlsByHand: () => playReadyFight(),
  ControlsOnAuto: { open: () => playReadyFight(), taps: ['BtnAuto', 'BtnSpeed'] },
  ControlsExerciseLand: () => playReadyFight(EFightType.GUILD_FAIRYLAND),
  SkillPreview: () => dal.battle.openBattleSkillPreview(1001),
};
