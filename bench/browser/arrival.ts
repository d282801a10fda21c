import { settle, turn } from '#browser/gallery/turn';
import type { RewardItem } from '#core/text/rewards';
import { EWindowType } from '#enums';
import type { Player } from '#server/frame/Player';
import { gain } from '#server/owned/things';
import { isVisible, tap } from '#testing/hands';
import { WindowKit } from '#ui/kit/WindowKit';
import { median } from '../lib/median';
import { hoard, pieces } from './bag';
import { openGame } from './openGame';
import { fillRoster } from './roles';

const ROUNDS = 21;
/** Dots are checked up to 120 ms later, and a drawing may wait for some frames. */
const FRAMES = 15;

let player: Player;
let opened: ReturnType<typeof openGame> | undefined;

function prepare(one: Player): void {
  player = one;
  fillRoster(one);
  hoard(one);
}

/** How each screen is opened, and a node that is visible once it is there. */
const screens = {
  roles: { open: () => tap('Tab_ROLE'), sign: 'RolePanel 0' },
  bag: { open: () => WindowKit.instance.OpenWindow(EWindowType.BAG), sign: 'BagWindow 0' },
  altar: {
    open: () => WindowKit.instance.OpenWindow(EWindowType.GUI_ZHEN_TAN),
    sign: 'GuiZhenTanV2MainWindow 0',
  },
};

/** The main thread's longest frame after an item has arrived, the news themselves included. */
async function longestFrame(draw: () => number, item: RewardItem): Promise<number> {
  await turn(0.5);
  draw();
  player.server.run(() => gain(player, [item]));
  const start = performance.now();
  await settle();
  const hearing = performance.now() - start;
  const frames = Array.from({ length: FRAMES }, draw);
  return Math.max(hearing + frames[0], ...frames);
}

/** An item arrives while a screen with a long list is open. */
export async function receiveItems(screen: keyof typeof screens): Promise<number> {
  const draw = await (opened ??= openGame({ prepare }));
  const { open, sign } = screens[screen];
  open();
  await turn(2);
  if (!isVisible(sign)) throw new Error(`There is no ${sign}`);
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) times.push(await longestFrame(draw, pieces[round]));
  WindowKit.instance.CloseAll();
  await turn(2);
  return median(times);
}
