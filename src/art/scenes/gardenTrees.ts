import type { Drawing } from '#engine';
import { chances } from '../chance';
import { css, document, linear, mix, path } from '../svg';

interface Tree {
  readonly leaves: number;
  readonly fruit: number;
  readonly size: number;
}

const trees: Record<string, Tree> = {
  pantaoshu: { leaves: 0x6f9a5c, fruit: 0xec8f93, size: 11 },
  putishu: { leaves: 0x3f7d64, fruit: 0xe6d6a0, size: 6 },
  wutongshu: { leaves: 0xd9973c, fruit: 0xb8432f, size: 7 },
  zhaochaishu: { leaves: 0x8fae4f, fruit: 0xf0b945, size: 9 },
};

/** One of the trees of the cave dwelling: four kinds, by the words of their pictures. */
export function gardenTree(name: string): Drawing | undefined {
  const kind = Object.keys(trees).find(word => name.endsWith(word));
  if (!kind) return undefined;
  const { leaves, fruit, size } = trees[kind];
  const next = chances(kind.length * 7 + size);
  const blobs = [
    [110, 70, 54],
    [60, 100, 42],
    [160, 98, 44],
    [84, 50, 34],
    [142, 52, 34],
    [110, 112, 40],
  ];
  const fruits = Array.from({ length: 14 }, () => {
    const [x, y, r] = blobs[Math.floor(next() * blobs.length)];
    return `<circle cx="${Math.round(x + (next() - 0.5) * r * 1.3)}" cy="${Math.round(y + (next() - 0.3) * r)}" r="${size}"/>`;
  }).join('');
  return document(
    220,
    240,
    `<defs>${linear('l', [mix(leaves, 0xffffff, 0.35), leaves, mix(leaves, 0x10201a, 0.4)])}</defs><ellipse cx="110" cy="228" rx="70" ry="10" fill="#1d2f33" fill-opacity=".25"/>` +
      path(
        'M98 228C106 200 98 170 84 140C100 150 106 160 108 172C112 150 108 130 112 108C118 130 120 150 120 168C130 152 140 144 152 136C134 166 124 198 130 228z',
        'fill="#6b4a34" stroke="#2a1c14" stroke-width="2.5"',
      ) +
      `<g fill="url(#l)" stroke="${css(mix(leaves, 0x0c1a14, 0.65))}" stroke-width="3">${blobs.map(([x, y, r]) => `<ellipse cx="${x}" cy="${y}" rx="${r}" ry="${Math.round(r * 0.72)}"/>`).join('')}</g>` +
      `<g fill="${css(fruit)}" stroke="${css(mix(fruit, 0x2a1008, 0.5))}" stroke-width="1.5">${fruits}</g>`,
  );
}
