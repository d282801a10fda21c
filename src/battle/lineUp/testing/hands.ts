import { dal } from '#core/dal';
import { engine } from '#engine';
import { EWindowType } from '#enums';
import { find, text, touch, turn } from '#testing';
import { press } from '#testing/play';
import { middleOf } from '#ui/guide/leading/sight';
import { WindowKit } from '#ui/kit/WindowKit';

// How tests play the line-up window.

export const lineUpWindow = () => WindowKit.instance.getWindow(EWindowType.FORMATION)!;

/** The rows of the roles that stand on the own side, by slot; 0 for none. */
export const standing = (): number[] => lineUpWindow().own.slots.map(({ role }) => role?.id ?? 0);

export const onScreen = (): string => text(engine.stage.root);

/** Scrolls to a card of the list and taps it. */
export async function pickCard(index: number): Promise<void> {
  lineUpWindow().tray.list.selectItemToScrollTop(index);
  await turn();
  await press(`RoleList ${index}`);
}

/** Taps the card of a role, found by its id: the best copy, or with `copy` a later one. */
export function pick(roleId: number, copy = 0): Promise<void> {
  const offered = dal.battle.battleCreateInfo!.getRoleList(undefined, undefined, true, true);
  return pickCard(offered.indexOf(offered.filter(({ id }) => id === roleId)[copy]));
}

/** Drags the role of an own slot onto any node. */
export async function drag(slot: number, target: string): Promise<void> {
  const [from, to] = [`Own Slot${slot}`, target].map(name => middleOf(find(name)));
  touch(from.x, from.y, to.x - from.x, to.y - from.y);
  await turn(0.5);
}
