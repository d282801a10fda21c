import { vi } from 'vitest';
import { dal } from '#core/dal';
import { engine } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import { EWindowType } from '#enums';
import { isVisible } from '#testing/hands';
import { turn } from '#testing/turn';
import { until } from '#testing/until';
import { untilStill } from '#testing/untilStill';
import { WindowKit } from '#ui/kit/WindowKit';

/** Enters a stage from the chapter's window, wherever on the maps it stands. */
export async function enterStage(id: number): Promise<void> {
  WindowKit.instance.OpenWindow(EWindowType.MINI_GAME_LEVEL_SELECT);
  await untilStill(turn);
  dal.miniGameDogHead.entryGame(id, dal.tploader.miniGameStageTpl.getTpl(id).chapterId());
  await untilStill(turn);
}

/** Ships a level's file with the build, as its author would: `path` begins with the bundle. */
export function shipLevel(path: string, level: object): void {
  const platform = engine.platform as MemoryPlatform;
  const body = new TextEncoder().encode(JSON.stringify(level));
  vi.spyOn(platform, 'http').mockResolvedValueOnce({ status: 200, body });
  platform.files = { ...platform.files, data: { [path]: 'level.json' } };
}

export async function untilResult(): Promise<void> {
  await until(() => isVisible('MiniGameResultWindow'));
  await turn(0.5);
}
