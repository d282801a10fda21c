import type { Content } from '#server/frame/Content';

type File = 'activityBadgeShop' | 'item' | 'returnShop' | 'shopGoods' | 'xuanyuanGoods';

/** Of all rows of a file: the game itself never asks these tables for all of them. */
export const idsOf = ({ world }: Content, file: File): number[] =>
  Object.values(world).flatMap(folder => folder[file]?.map(row => row.id ?? 0) ?? []);
