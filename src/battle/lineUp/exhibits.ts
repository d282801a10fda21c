import { stageId } from '#content/ids';
import { EFormationRecommendType, EWindowType, guideSteps, ENoviceStepType as Step } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { finishGuideSteps } from '#server/features/main/guide';
import { beginner, newcomer } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';
import { openGuiGu, openMystical, openReclaim, openStage, openWounded } from './testing/battles';

const card = (index: number) => `RoleList ${index}`;

export const exhibits: Exhibits = {
  FORMATION: () => openStage(),
  FormationFirst: { as: newcomer, open: () => openStage(), taps: [card(0)] },
  FormationGuided: {
    as: { ...beginner, stage: 2 },
    prepare: player =>
      finishGuideSteps(
        player,
        guideSteps.filter(step => step < Step.BATTLE_STAGE_1_3),
      ),
    open: () => openStage(),
    at: 3,
  },
  FormationSweep: { open: () => openStage(stageId(1, 5)), taps: ['BtnChange'] },
  FormationTwoTeams: { open: () => openStage(stageId(8, 10)), taps: [card(0), card(1), 'BtnNextTeam', card(2)] },
  FormationThreeTeams: {
    open: () => openStage(stageId(10, 10)),
    taps: [card(0), 'BtnNextTeam', card(1), 'BtnNextTeam', card(2)],
  },
  FormationReclaim: { open: () => openReclaim(10), taps: ['BtnBattleOpentic'] },
  FormationMystical: { open: () => openMystical(), taps: [card(0)] },
  FormationAdvice: { open: () => openGuiGu(), taps: ['BtnTips'] },
  FormationWounded: openWounded,
  FORMATION_ADDTION: { open: () => openStage(), taps: ['OwnBanner BtnCampBonus'] },
  COMMON_FORMATION_LIKE: { open: () => openStage(), taps: ['BtnLiked'] },
  COMMON_FORMATION_RECOMMEND: () =>
    WindowKit.instance.OpenWindow(EWindowType.COMMON_FORMATION_RECOMMEND, { type: EFormationRecommendType.RECURIT }),
};
