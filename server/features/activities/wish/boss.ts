import { elements } from '#config/elements';
import { Trigger } from '#content/ids';
import { EActivityType, EFightType, EFormationType, ERankType, ErrorCode } from '#enums';
import type { WishBossInfo } from '#protocol/activity';
import { usualDamage } from '#server/features/bosses/demonBoss/ranks';
import { fightMode, lineUp, npcs } from '#server/fights';
import type { Player } from '#server/frame/Player';
import { allow } from '#server/frame/Refusal';
import { dailyState } from '#server/frame/state';
import { personOf } from '#server/people/computerRun';
import { madeUpScores } from '#server/ranks/madeUpScores';
import { RankList } from '#server/ranks/RankList';
import { countDeed } from '#server/rules/deeds';
import { growingOverRun } from '../parts/rivals';
import { pushActivity } from '../record';
import { deedsInRun, type Run, runOfType } from '../runs';

/**
 * Fights of the keenest computer-run player in a run. They are few enough that a person of the same power gets ahead by
 * using all tries.
 */
const MOST_FIGHTS = 18;
/** Most of them fight little. */
const STEEPNESS = 4;

const madeUpDamage = (rival: Player): number =>
  Math.floor(MOST_FIGHTS * personOf(rival).zeal ** STEEPNESS) * usualDamage(rival);

export const damageList = new RankList(ERankType.WISH_BOSS, {
  madeUpScores: growingOverRun(EActivityType.WISH_LIST, madeUpScores(madeUpDamage)),
});

const today = dailyState('wishBoss', () => ({ fightsBegun: 0 }));

const fightsLeft = (player: Player): number =>
  player.server.content.constantTpl.getConstantValue('xinyuan.boss.times') - today(player).fightsBegun;

const damageOf = (player: Player, run: Run): number => deedsInRun(player, run, Trigger.ACTIVITY_DAMAGE, run.id);

export const bossInfo = (player: Player, run: Run): WishBossInfo => ({
  fightsLeft: fightsLeft(player),
  damage: damageOf(player, run),
});

export function countDamage(player: Player, run: Run, damage: number): void {
  if (damage === 0) return;
  countDeed(player, Trigger.ACTIVITY_DAMAGE, damage, run.id);
  damageList.feed(player, player.id, damageOf(player, run));
  pushActivity(player, run);
}

/** `startTime` is that of its run: a fight that outlasts the run counts for nothing in the next. */
const bossFight = fightMode<{ startTime: number }>(
  EFightType.TYPE_RECRUIT_WISH_BATTLE,
  (player, { startTime }, { waves: [{ damage }] }) => {
    const run = runOfType(player, EActivityType.WISH_LIST);
    if (run?.startTime === startTime) countDamage(player, run, damage);
    return { score: damage };
  },
);

/** The player's side is the line-up that was saved just before. */
export function challengeBoss(player: Player, run: Run, id: number): void {
  const { content } = player.server;
  const row = content.guiGuFreelyFightTpl.getListForActivityId(run.id).find(one => one.id() === id);
  allow(row !== undefined, ErrorCode.ERROR_PARAMETER);
  allow(fightsLeft(player) > 0, ErrorCode.NUMBER_NOT_ENOUGH);
  today(player).fightsBegun++;
  pushActivity(player, run);
  const wave = { own: lineUp(player, EFormationType.MAIN), enemy: npcs(content, elements(row, 'npc')) };
  bossFight.begin(player, { startTime: run.startTime }, [wave]);
}
