import { dal } from '#core/dal';
import { EWindowType, ELegendArenaGradeType as Grade } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';
import { arrangeDefence, openTickets } from './fights';
import { loseDefence, raceWithThreeTeams, skipToSignUp, spendFreeChallenges, VETERANS_GRADE } from './testing';

const kit = () => WindowKit.instance;
const threeTeams = () => dal.tploader.legendArenaGradeTpl.getLegendArenaGradeTpl(Grade.DIAMOND)!;

export const exhibits: Exhibits = {
  LegendSignUpDay: { prepare: skipToSignUp, open: () => kit().OpenWindow(EWindowType.ARENA_LEGEND) },
  LegendNoOpponents: { prepare: skipToSignUp, open: () => kit().OpenWindow(EWindowType.ARENA_LEGEND_CHALLENGE) },
  LegendPaidChallenge: {
    prepare: spendFreeChallenges,
    open: () => kit().OpenWindow(EWindowType.ARENA_LEGEND_CHALLENGE),
  },
  LegendThreeTeams: {
    prepare: raceWithThreeTeams,
    open: () => kit().OpenWindow(EWindowType.ARENA_LEGEND_CHALLENGE),
    taps: ['Opponents 0 BtnFight'],
  },
  LegendDefence: { open: () => arrangeDefence(VETERANS_GRADE) },
  ARENA_LEGEND_JOIN: { open: () => kit().OpenWindow(EWindowType.ARENA_LEGEND_JOIN, threeTeams()) },
  ARENA_LEGEND_JOIN_TIPS: { open: () => kit().OpenWindow(EWindowType.ARENA_LEGEND_JOIN_TIPS, threeTeams()) },
  ARENA_LEGEND_NOTICE: {
    open: () =>
      kit().OpenWindow(EWindowType.ARENA_LEGEND_NOTICE, { endTime: dal.legendArena.legendArenaInfo?.endTime }),
  },
  ARENA_LEGEND_RECORD: { prepare: loseDefence },
  ARENA_LEGEND_TICKET: { open: openTickets },
  ARENA_LEGEND_RANK_UP: {
    open: () => kit().OpenWindow(EWindowType.ARENA_LEGEND_RANK_UP, { oldGrade: Grade.KING, newGrade: Grade.SUPERIOR }),
  },
};
