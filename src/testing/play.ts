import { onTestFinished } from 'vitest';
import { memoryBundle } from '#content/compiler/memoryBundle';
import { world } from '#content/world';
import type { Node } from '#engine';
import type { MemoryPlatform } from '#engine/platform/memory/MemoryPlatform';
import type { EWindowType } from '#enums';
import { start } from '#game/start';
import type { GameServer } from '#server/frame/GameServer';
import { WindowKit } from '#ui/kit/WindowKit';
import { find, tap } from './hands';
import { joinServer } from './joinServer';
import { leap } from './leap';
import { logIn, type Played, reachStartButton, startPlaying, type Visit } from './logIn';
import { quietly } from './quietly';
import { setEdition } from './setEdition';
import { startEngine, type TestEngine } from './startEngine';
import { turn } from './turn';
import { untilStill } from './untilStill';
// Loading the game is no part of the first test's time.
import '#game/makeWorld';

export { newcomer, traveller, veteran } from '#server/progress/Progress';

export interface Play extends Visit {
  /** The device, for another screen, date or storage. */
  readonly platform?: MemoryPlatform;
}

/** The start of a test that plays: the real client, logged in to a server of its own and still on the main screen. */
export async function play({ platform, ...visit }: Play = {}): Promise<Played & { game: TestEngine }> {
  const game = startEngine(platform);
  onTestFinished(() => setEdition());
  return { ...(await quietly(() => startPlaying(turn, visit))), game };
}

/**
 * Starts the game, and stops before the button that enters it. The account is known, but it has no player yet and has
 * agreed to nothing.
 */
export async function startWithoutEntering(): Promise<{ game: TestEngine; server: GameServer }> {
  const game = startEngine();
  const server = joinServer();
  start(memoryBundle(world));
  await quietly(() => reachStartButton(turn));
  return { game, server };
}

/** Seconds after which nobody takes a second tap on the same thing for a slip of the finger. */
const CALM = 0.35;
let latest: Node | undefined;

/** Taps one after the other, and waits after each until the screen is still. */
export async function press(...targets: readonly (string | Node)[]): Promise<void> {
  for (const target of targets) {
    const node = typeof target === 'string' ? find(target) : target;
    if (node === latest) await turn(CALM);
    latest = node;
    tap(node);
    await untilStill(turn);
  }
}

/** Opens a window without the way that leads to it, and waits until it stands. */
export async function open<T extends EWindowType>(
  ...window: Parameters<typeof WindowKit.instance.OpenWindow<T>>
): Promise<void> {
  WindowKit.instance.OpenWindow<T>(...window);
  await untilStill(turn);
}

/** Starts the client anew and logs the same player in: what is there then has come from the server or the device. */
export async function logInAgain(visit?: Pick<Visit, 'keepsPopups'>): Promise<void> {
  WindowKit.instance.restart();
  await quietly(() => logIn(turn, visit));
}

/** Lets a long time pass at once on the device and on the server, while the player stays logged in. */
export async function passTime({ days = 0, hours = 0, minutes = 0 }): Promise<void> {
  leap(((days * 24 + hours) * 60 + minutes) * 60);
  await untilStill(turn);
}
