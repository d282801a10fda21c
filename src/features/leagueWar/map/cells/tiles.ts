import type { Vec2 } from '#engine';

/** Names a cell of the war map: "12,7". */
export const tileKey = ({ x, y }: Vec2): string => `${x},${y}`;

export function tileOfKey(key: string): Vec2 {
  const [x, y] = key.split(',').map(Number);
  return { x, y };
}
