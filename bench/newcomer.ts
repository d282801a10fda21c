import { chances } from '#art/chance';
import { stageId } from '#content/ids';
import { Engine, runEngine } from '#engine';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { beginner } from '#server/progress/Progress';
import { startPlaying } from '#testing/logIn';
import { ScriptedPlayer, type Temper } from '#testing/player/ScriptedPlayer';
import { quietly } from '#testing/quietly';
import { turn } from '#testing/turn';

const { SEEDS = '1', MOVES } = process.env;

const tell = (line: string) => process.stdout.write(`${line}\n`);

async function playThreeChapters(seed: number, temper: Temper): Promise<ScriptedPlayer> {
  const game = new Engine(new MemoryPlatform());
  runEngine(game);
  const player = new ScriptedPlayer(turn, temper);
  await quietly(async () => {
    const { server } = await startPlaying(turn, { as: beginner, keepsPopups: true });
    server.random = chances(seed);
    await player.playThrough(stageId(3, 10)).catch(error => tell(String(error)));
  });
  game.end();
  return player;
}

const defeatsOf = (player: ScriptedPlayer) => player.roadFights.filter(({ isWin }) => !isWin);

/** Their stages, and in brackets the minute in which each began. */
const tellDefeats = (player: ScriptedPlayer) =>
  defeatsOf(player).map(({ stage, time }) => `${stage} (${Math.round(time / 60)})`);

/**
 * A new account's way through three chapters, in the game's own time from the first sight of the main screen. Luck
 * follows from the seed: `SEEDS=1-6` tells how each fares, and `MOVES=1` every move.
 */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  const [first, last = first] = SEEDS.split('-').map(Number);
  const onMove: Temper['onMove'] = MOVES ? ({ time, what }) => tell(`${time.toFixed(0)} s  ${what}`) : undefined;
  for (let seed = first; seed <= last; seed++) {
    const player = await playThreeChapters(seed, { onMove });
    const thorough = await playThreeChapters(seed, { onMove, isThorough: true });
    tell(`Seed ${seed} loses at ${tellDefeats(player)}; spending everything, at ${tellDefeats(thorough)}`);
    if (seed > first) continue;
    print('newcomer.first_fight_s', player.fights[0].time);
    print('newcomer.first_draw_s', player.firstTenDraw ?? Number.NaN);
    print('newcomer.first_defeat_stage', defeatsOf(player).at(0)?.stage ?? Number.NaN);
    print('newcomer.defeats', defeatsOf(player).length);
    print('newcomer.three_chapters_min', player.time / 60);
    print('newcomer.thorough_first_defeat_stage', defeatsOf(thorough).at(0)?.stage ?? Number.NaN);
    print('newcomer.thorough_defeats', defeatsOf(thorough).length);
  }
}
