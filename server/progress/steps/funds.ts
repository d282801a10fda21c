import { resource } from '#core/text/rewards';
import { ENoviceSignType } from '#enums';
import { PASSES, PassLine, passTerms } from '#features/welfare/passes/rules';
import { novice } from '#server/features/welfare/noviceSign';
import { passRuns, prizeId } from '#server/features/welfare/passes';
import type { Player } from '#server/frame/Player';
import { gain } from '#server/owned/things';
import { LATE_STAGE, type Step } from '../Progress';

const STAGES_A_DAY = 8;
/** The first week lies behind the veteran, and the hundred draws are nearly over. */
const VETERAN_DAY = 8;
/** For each pass, the number of levels reached, and of those whose prizes are claimed. */
const LEVELS = { reached: 6, claimed: 3 };

/** Sets the newcomer's day. What the days before it brought is claimed and spent; its own prizes wait. */
export function setNoviceDay(player: Player, day: number): void {
  const { noviceSignTpl } = player.server.content;
  const rows = [ENoviceSignType.SEVEN_DAY, ENoviceSignType.HUNDRED_DRAW].flatMap(one =>
    noviceSignTpl.getListByType(one),
  );
  Object.assign(novice(player), { day, rewardIds: rows.filter(row => row.day() < day).map(row => row.id()) });
}

function haveBegunPasses(player: Player): void {
  for (const type of PASSES) {
    const levels = player.server.content.gatePassTpl.getListForType(type).slice(0, LEVELS.reached);
    gain(player, [resource(passTerms[type].points, levels.at(-1)?.progress() ?? 0)]);
    passRuns(player)[type]?.taken.push(...levels.slice(0, LEVELS.claimed).map(row => prizeId(row, PassLine.FREE)));
  }
}

/** Nothing was bought, so every fund is still on offer. */
export const funds: Step = (player, { stage }) => {
  if (novice(player).day > 0) setNoviceDay(player, Math.min(Math.ceil(stage / STAGES_A_DAY), VETERAN_DAY));
  if (stage < LATE_STAGE) return;
  novice(player).timeRewardIds = player.server.content.noviceSignTimeTpl.getList().map(row => row.id());
  haveBegunPasses(player);
};
