import { chances } from '#art/chance';
import { stageId } from '#content/ids';
import { Engine, runEngine } from '#engine';
import { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { beginner } from '#server/progress/Progress';
import { startPlaying } from '#testing/logIn';
import { ScriptedPlayer } from '#testing/player/ScriptedPlayer';
import { quietly } from '#testing/quietly';
import { turn } from '#testing/turn';

/** A new account's way through three chapters, in the game's own time from the first sight of the main screen. */
export default async function run(print: (name: string, value: number) => void): Promise<void> {
  const game = new Engine(new MemoryPlatform());
  runEngine(game);
  const player = new ScriptedPlayer(turn);
  await quietly(async () => {
    const { server } = await startPlaying(turn, { as: beginner, keepsPopups: true });
    server.random = chances(1);
    await player.playThrough(stageId(3, 10));
  });
  game.end();

  const defeats = player.fights.filter(({ isWin }) => !isWin);
  print('newcomer.first_fight_s', player.fights[0].time);
  print('newcomer.first_draw_s', player.firstTenDraw ?? Number.NaN);
  print('newcomer.first_defeat_stage', defeats.at(0)?.stage ?? Number.NaN);
  print('newcomer.defeats', defeats.length);
  print('newcomer.three_chapters_min', player.time / 60);
}
