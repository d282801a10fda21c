import { ELegendArenaGradeType } from '#enums';
import { noteRaider } from '#server/features/arenas/contest/raids';
import { raid } from '#server/features/arenas/legendArena/matches';
import { legendList } from '#server/features/arenas/legendArena/points';
import { enrol, fillTeams } from '#server/features/arenas/legendArena/signUp';
import type { Step } from '../Progress';

/** Has signed up last Sunday, for the highest grade that needs only one team, and been attacked since. */
export const legendArena: Step = (player, { stage }) => {
  const row = player.server.content.legendArenaGradeTpl.getLegendArenaGradeTpl(ELegendArenaGradeType.GOLD);
  if (!row || stage < row.openStage()) return;
  fillTeams(player, row, 'defence');
  enrol(player, row);
  const raider = noteRaider(player, legendList);
  if (raider) raid(raider, player);
};
