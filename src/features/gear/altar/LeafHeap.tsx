import { at, cord, form, line, type Part, patch } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse } from '#art/places/Place';
import { each } from '#art/shapes';
import { shades } from '#art/theme';
import { Component, prefab, Sprite } from '#engine';

const SIZE = { width: 260, height: 150 };

const fallen = shades(0xf8cc74, 0xe08c44, 0x9c4a34);
const spines = shades(0xc89c78, 0x8a5c48, 0x4c302c);
const fur = shades(0xfff4e0, 0xf0d0a8, 0xb88c6c);
const straw = shades(0xffe9a8, 0xd8a850, 0x8a5a2c);

const leaves = (count: number, first: number): string =>
  each(count, index => {
    const across = (index * 37 + first * 19) % 100;
    const x = Math.round((across - 50) * 1.9);
    const y = Math.round(-6 - ((index * 53 + first * 31) % 60) * (1 - (x / 110) ** 2));
    const way = index % 2 ? 1 : -1;
    return `M${x} ${y}q${5 * way}-11 ${20 * way}-7q${-4 * way} 13 ${-20 * way} 7z`;
  });

/** Whoever sweeps here has the afternoon off. So has the hedgehog. */
const heap: Part = at(
  130,
  138,
  {},
  cord('#a8744c', 'M62-10L104-124', 6),
  form(straw, 'M40 2L46-34L74-26L72 6z', { shade: 4, folds: 'M52-28L48 0M60-28L58 2' }),
  form(fallen, '-114,4! -92,-34 -44,-64 6,-70 56,-54 94,-28 114,4!', { ink: 2.4, shade: 10 }),
  patch('#d8583c', leaves(16, 1)),
  patch('#f8d868', leaves(14, 4)),
  form(
    spines,
    'M-58-46L-62-58L-52-60L-52-74L-40-74L-36-88L-24-84L-14-94L-4-84L10-88L12-74L24-72L20-60L30-52L20-44C0-36-36-36-58-46z',
    { ink: 2.4, shade: 6, folds: 'M-40-62L-34-72M-20-66L-14-78M0-62L6-74' },
  ),
  form(fur, 'M-58-44C-60-58-44-66-34-56C-26-48-28-38-38-36C-50-34-66-34-72-38C-70-44-64-46-58-44z', { shade: 3 }),
  patch('#2a1f26', 'M-74-42a4 4 0 1 0 .1 0z'),
  line('#2a1f26', 'M-54-48q5 4 10 0', 2.4),
  patch('#f8b45c', 'M-10-84q6-14 24-8q-6 16-24 8z'),
);

const art = pictures('ui/guiZhenTan', { heap: () => glimpse(heap, { left: 0, top: 0, ...SIZE }) });

class LeafHeap extends Component {}

/** Lies below a list that is short. */
export const leafHeap = prefab(LeafHeap, () => <Sprite picture={art.heap()} {...SIZE} />);
