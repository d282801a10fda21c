import type { Layout } from './Layout';

/** A child as its layout sees it, along one axis. */
export interface Item {
  readonly natural: number;
  readonly grow: number;
  /** Fills the room across the line where the layout stretches. */
  readonly stretches: boolean;
  /** Gives way where there is less room across the line than it asks for: a text breaks its lines. */
  readonly shrinks: boolean;
}

/** Where a child goes: the distance from the left or top of the content, and its size. */
export interface Slot {
  readonly start: number;
  readonly size: number;
}

export const sum = (values: readonly number[]) => values.reduce((total, value) => total + value, 0);
export const largest = (items: readonly Item[]) => items.reduce((most, item) => Math.max(most, item.natural), 0);
export const gaps = (count: number, gap: number) => Math.max(0, count - 1) * gap;

const fixedLength = (items: readonly Item[], gap: number) =>
  sum(items.map(item => (item.grow > 0 ? 0 : item.natural))) + gaps(items.length, gap);

/** The smallest length at which every item has room, and those that grow have their shares. */
export function lineLength(items: readonly Item[], gap: number): number {
  const growing = items.filter(item => item.grow > 0);
  const share = Math.max(0, ...growing.map(item => item.natural / item.grow));
  return fixedLength(items, gap) + share * sum(growing.map(item => item.grow));
}

export function lineSizes(items: readonly Item[], gap: number, length: number): number[] {
  const free = Math.max(0, length - fixedLength(items, gap));
  const shares = sum(items.map(item => item.grow));
  return items.map(item => (item.grow > 0 ? (free * item.grow) / shares : item.natural));
}

export function lineUp(sizes: readonly number[], gap: number, length: number, justify: Layout['justify']): Slot[] {
  const free = length - sum(sizes) - gaps(sizes.length, gap);
  const spread = justify === 'between' && sizes.length > 1 ? Math.max(0, free) / (sizes.length - 1) : 0;
  let next = justify === 'center' ? free / 2 : justify === 'end' ? free : 0;
  return sizes.map(size => {
    const start = next;
    next += size + gap + spread;
    return { start, size };
  });
}

/** Places an item in the room across its line. */
export function across(item: Item, room: number, align: Layout['align']): Slot {
  if (align === 'stretch' && item.stretches) return { start: 0, size: room };
  const size = item.shrinks ? Math.min(item.natural, room) : item.natural;
  const free = room - size;
  return { start: align === 'start' ? 0 : align === 'end' ? free : free / 2, size };
}
