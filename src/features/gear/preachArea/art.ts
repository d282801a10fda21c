import { chances } from '#art/chance';
import { pictures } from '#art/lazy';
import { foliage } from '#art/maps/things/parts';
import { backdrop } from '#art/scenes/backdrop';
import { at, oval, turned, wash } from '#art/shapes';
import { document, mix } from '#art/svg';
import { darker, glow, lighter, line, solid, terrace, tint } from '#ui/main/art/doors/parts';

const GINKGO = 0xe9b44c;
const LAWN = 0x93ad6a;
const LOTUS = 0xeea3ae;
/** The lawn is drawn from the foot of its tree, so much of it above that and so much below. */
export const SCENE = { width: 760, above: 380, below: 260 };

/** Leaves in tufts along an arch, the lighter ones in front. */
function crown(): string {
  const chance = chances(130);
  const tuft = (index: number, count: number, color: number, spread: number, top: number) => {
    const along = (2 * index) / (count - 1) - 1;
    const x = along * spread + (chance() - 0.5) * 24;
    const y = top + 84 * along * along + (chance() - 0.5) * 40;
    return foliage([x, y, 56 + chance() * 18], color, 0.66);
  };
  const layer = (count: number, color: number, spread: number, top: number) =>
    Array.from({ length: count }, (_, index) => tuft(index, count, color, spread, top)).join('');
  return (
    layer(10, darker(GINKGO, 0.22), 290, -196) +
    layer(9, mix(GINKGO, tint.ember, 0.22), 255, -234) +
    layer(7, GINKGO, 190, -272) +
    layer(4, lighter(GINKGO, 0.12), 100, -306)
  );
}

/** What the tree has let go. */
function fallenLeaves(): string {
  const chance = chances(131);
  const leaf = () => oval((chance() - 0.5) * 620, 20 + chance() * 190, 4 + chance() * 3, 2.4);
  return wash(Array.from({ length: 70 }, leaf).join(''), GINKGO, 0.85);
}

function lawn(): string {
  const ground = wash(oval(0, 190, 520, 220), darker(LAWN, 0.12)) + wash(oval(0, 170, 430, 180), LAWN);
  const trunk = solid('M-62 0C-20-50-34-120-150-196L-26-156 0-240 28-156 156-200C40-126 26-50 68 0z', tint.wood);
  const bark = line('M-16-10C-4-60-10-110-6-150M22-8C10-50 16-100 30-132', darker(tint.wood), 3);
  const paving = at(0, 96, 1, `<g transform="scale(1 1.5)">${terrace(16, 330, 14, 0xe2dcc0)}</g>`);
  return ground + trunk + bark + crown() + paving + fallenLeaves() + glow(0, -50, 150, 0xfff0b0);
}

function lotusSeat(): string {
  const petal = (x: number, angle: number, color: number) =>
    at(x, 0, 1, turned(0, 18, angle, solid('M0 20C-20 12-16-8 0-18C16-8 20 12 0 20z', color)));
  const row = (xs: readonly number[], color: number) => xs.map(x => petal(x, x * 1.2, color)).join('');
  return row([-42, 42, -26, 26], darker(LOTUS, 0.15)) + row([-10, 10], LOTUS) + solid(oval(0, -6, 46, 11), tint.gold);
}

export const art = pictures('ui/preachArea', {
  dawn: () => backdrop({ mood: 'dawn', horizon: 480, seed: 13, shade: 0x4a5a3a }, ''),
  lawn: () => document(SCENE.width, SCENE.above + SCENE.below, at(SCENE.width / 2, SCENE.above, 1, lawn())),
  lotusSeat: () => document(170, 70, at(85, 28, 1, lotusSeat())),
  /** What waits in an empty slot. */
  cushion: () =>
    document(90, 44, at(45, 30, 1, terrace(0, 40, 12, 0xc9a86a) + line(oval(0, -12, 20, 4), darker(0xc9a86a), 1))),
});
