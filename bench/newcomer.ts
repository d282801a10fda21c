import { chances } from '#art/chance';
import { stageId } from '#content/ids';
import { Engine, runEngine } from '#engine';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { beginner } from '#server/progress/Progress';
import { startPlaying } from '#testing/logIn';
import { ScriptedPlayer, type Temper } from '#testing/player/ScriptedPlayer';
import { quietly } from '#testing/quietly';
import { turn } from '#testing/turn';

async function playThreeChapters(temper?: Temper): Promise<ScriptedPlayer> {
  const game = new Engine(new MemoryPlatform());
  runEngine(game);
  const player = new ScriptedPlayer(turn, temper);
  await quietly(async () => {
    const { server } = await startPlaying(turn, { as: beginner, keepsPopups: true });
    server.random = chances(1);
    await player.playThrough(stageId(3, 10));
  });
  game.end();
  return player;
}

const defeatsOf = (player: ScriptedPlayer) => player.roadFights.filter(({ isWin }) => !isWin);

/** A new account's way through three chapters, in the game's own time from the first sight of the main screen. */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  const player = await playThreeChapters();
  const defeats = defeatsOf(player);
  print('newcomer.first_fight_s', player.fights[0].time);
  print('newcomer.first_draw_s', player.firstTenDraw ?? Number.NaN);
  print('newcomer.first_defeat_stage', defeats.at(0)?.stage ?? Number.NaN);
  print('newcomer.defeats', defeats.length);
  print('newcomer.three_chapters_min', player.time / 60);

  const thorough = defeatsOf(await playThreeChapters({ isThorough: true }));
  print('newcomer.thorough_first_defeat_stage', thorough.at(0)?.stage ?? Number.NaN);
  print('newcomer.thorough_defeats', thorough.length);
}
