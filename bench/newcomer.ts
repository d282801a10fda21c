import { chances } from '#art/chance';
import type { BeginRecord } from '#battle/sim/BeginRecord';
import { functionOpen } from '#content/main/functions';
import { FirstWall } from '#content/stage/enemies';
import { lastStage } from '#content/stage/pace';
import { dal } from '#core/dal';
import { HOUR, MINUTE, SECOND } from '#core/time/units';
import { Engine, runEngine } from '#engine';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { EXiuXingType as Door, EFightType } from '#enums';
import { beginner } from '#server/progress/Progress';
import { startPlaying } from '#testing/logIn';
import { ScriptedPlayer, type Temper } from '#testing/player/ScriptedPlayer';
import { quietly } from '#testing/quietly';
import { turn } from '#testing/turn';
import { lands } from '#ui/main/landscapes/lands';
import { median } from './lib/median';
import { type Watched, watchAgain } from './lib/watchAgain';

const { SEEDS = '1', MOVES } = process.env;

const tell = (line: string) => process.stdout.write(`${line}\n`);

/** Fills up with the road's waves, as they begin. */
function wavesOfRoad(): ReadonlySet<BeginRecord> {
  const waves = new Set<BeginRecord>();
  dal.battle.battleLogicEvents.syncCreatureEvent.attach(() => {
    const begin = dal.battle.nowFightMsg?.beginInfo;
    if (begin?.fighttype === EFightType.PVE) waves.add(begin);
  });
  return waves;
}

/** The player watches at the speed that the guide gives. `watched` takes how long each fight would be at ×1. */
async function playFirstHour(seed: number, temper: Temper, watched?: Watched[]): Promise<ScriptedPlayer> {
  const game = new Engine(new MemoryPlatform());
  runEngine(game);
  const player = new ScriptedPlayer(turn, temper);
  await quietly(async () => {
    const { server } = await startPlaying(turn, { as: beginner, keepsPopups: true });
    server.random = chances(seed);
    const waves = wavesOfRoad();
    const most = temper.isThorough ? undefined : HOUR / SECOND;
    await player.playThrough(most ? lastStage : FirstWall, most).catch(error => tell(String(error)));
    if (watched) for (const begin of [...waves]) watched.push(await watchAgain(begin));
  });
  game.end();
  return player;
}

const defeatsOf = (player: ScriptedPlayer) =>
  player.roadFights.filter(({ isWin, stage }) => isWin === false && stage <= FirstWall);

/** Minutes from the first fight against the boss of 3-10 to the way behind it. */
function minutesAtWall({ reachedAt, roadFights }: ScriptedPlayer): number {
  const first = roadFights.find(({ stage }) => stage === FirstWall);
  return ((reachedAt.get(FirstWall + 1) ?? Number.NaN) - (first?.time ?? Number.NaN)) / 60;
}

function tellSeconds(print: (name: string, value: number) => void, kind: string, watched: readonly Watched[]): void {
  const seconds = watched.map(one => one.seconds).toSorted((a, b) => a - b);
  tell(`At ×1 a ${kind} fight took ${seconds.map(Math.round).join(' ')} s`);
  print(`newcomer.${kind}_fight_s`, median(seconds));
  print(`newcomer.longest_${kind}_fight_s`, seconds.at(-1) ?? Number.NaN);
}

/** Their stages, and in brackets the minute in which each began. */
const tellDefeats = (player: ScriptedPlayer) =>
  defeatsOf(player).map(({ stage, time }) => `${stage} (${Math.round(time / 60)})`);

/** Behind these there is nothing to play. */
const quietDoors: readonly Door[] = [Door.WANG_BAO_GE, Door.XIAN_YUAN_BANG, Door.GUI_ZHEN_TANG];
const CODEX = 502;
const FATE_TRAVEL = 613;
const GUILD_BOSS = 637;

/** Minutes of the first hour in which something new to play opened, beginning with the road itself. */
function newWaysOf({ reachedAt }: ScriptedPlayer): { readonly name: string; readonly minute: number }[] {
  const doors = Object.values(lands).flatMap(({ sites }) => sites.filter(({ type }) => !quietDoors.includes(type)));
  const ids = new Set([...doors.map(({ functionId }) => functionId), CODEX, FATE_TRAVEL, GUILD_BOSS]);
  const opened = functionOpen.flatMap(({ id, desc = '', condition1 = [] }) => {
    const stage = ids.has(id ?? 0) ? condition1[0]?.value : undefined;
    const time = stage === undefined ? undefined : reachedAt.get(stage + 1);
    return time === undefined || time > HOUR / SECOND ? [] : [{ name: desc, minute: (time * SECOND) / MINUTE }];
  });
  return [{ name: '历练', minute: 0 }, ...opened.toSorted((a, b) => a.minute - b.minute)];
}

/** Gives the most minutes between two of them, or to the hour's end. */
function tellNewWays(player: ScriptedPlayer): number {
  const ways = newWaysOf(player);
  tell(`New to play: ${ways.map(({ name, minute }) => `${name} (${Math.round(minute)})`).join(', ')}`);
  const ends = [...ways.slice(1).map(({ minute }) => minute), Math.min(HOUR / MINUTE, player.time / 60)];
  const longest = Math.max(...ends.map((end, i) => end - ways[i].minute));
  tell(`The longest time without was ${longest.toFixed(1)} min`);
  return longest;
}

/**
 * A new account's first hour, in the game's own time from the first sight of the main screen, and its way through three
 * chapters if it spends everything after each fight. Luck follows from the seed: `SEEDS=1-6` tells how each fares, and
 * `MOVES=1` every move.
 */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  const [first, last = first] = SEEDS.split('-').map(Number);
  const onMove: Temper['onMove'] = MOVES ? ({ time, what }) => tell(`${time.toFixed(0)} s  ${what}`) : undefined;
  for (let seed = first; seed <= last; seed++) {
    const watched: Watched[] = [];
    const player = await playFirstHour(seed, { onMove }, seed === first ? watched : undefined);
    const thorough = await playFirstHour(seed, { onMove, isThorough: true });
    tell(`Seed ${seed} loses at ${tellDefeats(player)}; spending everything, at ${tellDefeats(thorough)}`);
    const [plain, spender] = [player, thorough].map(minutesAtWall).map(Math.round);
    tell(`It gets past 3-10 after ${plain} and ${spender} min`);
    const longest = tellNewWays(player);
    if (seed > first) continue;
    print('newcomer.longest_without_news_min', longest);
    tellSeconds(
      print,
      'common',
      watched.filter(({ hasBoss }) => !hasBoss),
    );
    tellSeconds(
      print,
      'boss',
      watched.filter(({ hasBoss }) => hasBoss),
    );
    print('newcomer.first_fight_s', player.fights[0].time);
    print('newcomer.first_draw_s', player.firstTenDraw ?? Number.NaN);
    print('newcomer.first_defeat_stage', defeatsOf(player).at(0)?.stage ?? Number.NaN);
    print('newcomer.defeats', defeatsOf(player).length);
    print('newcomer.three_chapters_min', (player.reachedAt.get(FirstWall + 1) ?? Number.NaN) / 60);
    print('newcomer.thorough_first_defeat_stage', defeatsOf(thorough).at(0)?.stage ?? Number.NaN);
    print('newcomer.thorough_defeats', defeatsOf(thorough).length);
  }
}
