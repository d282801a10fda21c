import type { BattleCreateInfo } from '#battle/setup/BattleCreateInfo';
import { BattleConfig } from '#battle/sim/BattleConfig';
import { dal } from '#core/dal';
import { EFightType } from '#enums';

/** Which of the buttons that come and go a fight offers, by their nodes' names. */
export function shownButtons({ fightType, isReplay, isSkillPreview }: BattleCreateInfo): string[] {
  if (isReplay) return ['BtnReplay', isSkillPreview ? 'BtnExit' : 'BtnSkip'];
  if (fightType === EFightType.GUILD_FAIRYLAND) return ['BtnBuffBag', 'BtnBack'];
  if (fightType === EFightType.MINI_GAME) return [];
  if (dal.battle.switches.isBattlePreviewMode) return ['BtnPause'];
  const pause = BattleConfig.IsShowPauseBtn ? ['BtnPause'] : [];
  return dal.battle.isServerBattle || isSkillPreview ? pause : [...pause, 'BtnSkip'];
}
