import type { Drawing } from '#engine';
import { each, mirrored, oval, wash } from '../shapes';
import { document } from '../svg';
import { color } from '../theme';
import { darker, haze, lighter, line, moved, solid } from './pen';

/** A round dais that a figure stands on, with a plate for a number at its front. The middle of its top is the picture's. */
function dais(stone: number, inlay: number, plate: number): string {
  const studs = each(8, index =>
    oval(Math.cos(index * 0.785 + 0.39) * 44, Math.sin(index * 0.785 + 0.39) * 22, 2.6, 1.6),
  );
  return (
    haze('shadow', oval(0, 16, 74, 38), 0x16262a, 0.5) +
    solid('M-56 0v12a56 28 0 0 0 112 0V0z', darker(stone, 0.22)) +
    solid(oval(0, 0, 56, 28), stone) +
    line(oval(0, 0, 35, 17.5), inlay, 2.4) +
    wash(oval(0, 0, 30, 15), lighter(stone, 0.35)) +
    wash(studs, inlay) +
    solid('M-22 22h44l8 16l-8 16h-44l-8-16z', plate) +
    line('M-20 25.5h40l6 12.5l-6 12.5h-40l-6-12.5z', color.goldLight, 1.4)
  );
}

const stone = (drawing: string): Drawing => document(156, 120, moved([78, 60], drawing));

export const stageStone = (): Drawing => stone(dais(0xdfe3d6, color.jade, color.jadeDeep));

export function bossStone(): Drawing {
  const horn = solid('M52 8Q76 0 70-40Q62-16 44-12z', color.gold);
  return stone(horn + mirrored(horn) + dais(0x6b5560, color.gold, color.cinnabarDeep));
}
