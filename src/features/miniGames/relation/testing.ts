import { find, touch, turn } from '#testing';
import { middleOf } from '#ui/guide/leading/sight';

/** Drags one node onto another, or to a point `aside` from its middle, and waits for the head to come to rest. */
export async function drag(name: string, target: string, aside = { x: 0, y: 0 }): Promise<void> {
  const [from, to] = [name, target].map(one => middleOf(find(one)));
  touch(from.x, from.y, to.x + aside.x - from.x, to.y + aside.y - from.y);
  await turn(0.5);
}

export const seat = (icon: number, slot: number) => drag(`Tray Head${icon}`, `Board Seat${slot}`);
