import { all, at, cord, line, type Part, patch, tilted } from '../ink/marks';
import { each } from '../shapes';
import { type Shades, shades } from '../theme';
import {
  azure,
  cloud,
  disc,
  flame,
  gold,
  grows,
  hourglass,
  iron,
  ivory,
  jade,
  leaf,
  paper,
  red,
  rose,
  solid,
  steel,
  type Things,
  violet,
  wood,
} from './parts';

// The nine books of the sky and the pages that they have lost. A page is known by its book's sign.

const sun = shades(0xfff6b8, 0xffc23e, 0xe06a1c);

const blade = (turn: number): Part =>
  at(
    0,
    0,
    { turn },
    solid(steel, 'M0-30L5-22V10H-5V-22z', { shade: 3, ink: 2.2 }),
    solid(gold, 'M-10 10H10V15H-10z', { shade: 0, ink: 2 }),
    solid(wood, 'M-3 15H3V25H-3z', { shade: 0, ink: 2 }),
  );

const beams = each(8, index => {
  const angle = (index * Math.PI) / 4;
  const place = (turn: number, far: number) =>
    `${(Math.sin(angle + turn) * far).toFixed(1)} ${(Math.cos(angle + turn) * far).toFixed(1)}`;
  return `M${place(-0.24, 17)}L${place(0, 28)}L${place(0.24, 17)}z`;
});

interface Book {
  readonly cover: Shades;
  /** Some 50 wide, round (0, 0). */
  readonly sign: Part;
}

export const books: readonly Book[] = [
  {
    // Three hundred years of recipes.
    cover: wood,
    sign: all(
      flame(0, -16, 13),
      solid(iron, 'M-14 12L-18 24H-10L-8 14zM14 12L18 24H10L8 14z', { shade: 0, ink: 2.2 }),
      solid(iron, 'M-25-6H25L20 12Q0 22-20 12z', { shade: 5, hem: 'M-25-4H25', hemWidth: 6 }),
    ),
  },
  {
    // Passes for ten thousand miles.
    cover: gold,
    sign: all(
      disc(red, 0, 0, 25, 25, { shade: 4 }),
      disc(ivory, 0, 0, 18, 18, { shade: 0, ink: 2.2 }),
      solid(red, 'M-10 10L-3-4L4 3z', { shade: 0, ink: 1.8 }),
      solid(iron, 'M11-11L4 3L-3-4z', { shade: 0, ink: 1.8 }),
    ),
  },
  {
    // The art of war, which begins with dinner.
    cover: red,
    sign: all(blade(45), blade(-45)),
  },
  {
    // Who has failed to report to the dead.
    cover: iron,
    sign: hourglass(0, 0, wood),
  },
  {
    // How to walk at night.
    cover: violet,
    sign: all(
      cord('#7d4a2a', 'M0-16V-28H14', 3),
      disc(red, 0, 2, 22, 17, { shade: 5 }),
      line('#ffd27a', 'M0-14V18M-11-12Q-17 2-11 16M11-12Q17 2 11 16', 2.2),
      solid(gold, 'M-9-19H9V-13H-9zM-9 17H9V23H-9z', { shade: 0, ink: 2.2 }),
    ),
  },
  {
    // What was never said and never paid back.
    cover: jade,
    sign: at(
      0,
      0,
      { turn: -38 },
      solid(wood, 'M-5-6H5V32H-5z', { shade: 3 }),
      solid(gold, 'M-7-10H7V-3H-7z', { shade: 0, ink: 2.2 }),
      solid(ivory, 'M-8-10C-15-22-4-28 0-38C4-28 15-22 8-10z', { shade: 0 }),
      patch('#2a1f26', 'M-8-23C-4-28-2-32 0-38C2-32 4-28 8-23Q0-17-8-23z'),
    ),
  },
  {
    // The first page of the first book.
    cover: steel,
    sign: all(
      cord('#5f8f3c', 'M0 8V-14', 4),
      solid(leaf, 'M0-10C-6-26-18-28-27-24C-24-12-14-6 0-10zM0-10C6-26 18-28 27-24C24-12 14-6 0-10z', { shade: 3 }),
      solid(wood, 'M-17 14C-17 2-8 2 0 2S17 2 17 14C16 24 8 26 0 26S-16 24-17 14z', { shade: 4 }),
    ),
  },
  {
    // Whoever looks up from it sees the day begin.
    cover: rose,
    sign: all(solid(sun, beams, { shade: 0, ink: 2.2 }), disc(sun, 0, 0, 15, 15, { shade: 3 })),
  },
  {
    // Nine thousand ways to write a cloud.
    cover: azure,
    sign: all(cloud(0, 16, 0.96), line('#6db8e4', 'M-14 4C-14-6 0-6-1 2C-2 8-9 6-7 2', 2.6)),
  },
];

const volume = ({ cover, sign }: Book): Part =>
  all(
    tilted(
      5,
      56,
      56,
      solid(red, 'M58 88H68V106L63 101L58 106z', { shade: 0, ink: 2.2 }),
      solid(paper, 'M40 26H100V98H40z', { shade: 0 }),
      line('#b08a50', 'M96 32V94M42 94.500H96', 1.8),
      solid(cover, 'M36 20H93V91H36z', { shade: 7 }),
      line('#fff6d8', 'M82 21V90M82 32H93M82 48H93M82 64H93M82 80H93', 2.2),
    ),
    at(38, 38, { scale: 1.12 }, sign),
  );

const page = ({ cover, sign }: Book): Part =>
  all(
    tilted(
      -7,
      56,
      56,
      solid(paper, 'M42 20H82L100 38V80L90 74L83 90L73 78L64 100L55 84L46 96L42 84z', {
        shade: 6,
        on: line('#b08a50', 'M76 44V66M66 34V80M87 44V62', 3),
      }),
      solid(cover, 'M82 20V38H100z', { shade: 0 }),
    ),
    at(38, 38, { scale: 1.12 }, sign),
  );

export const skyBooks = {
  skyBook: grows(books.length, number => volume(books[number - 1])),
  skyBookPage: grows(books.length, number => page(books[number - 1])),
} satisfies Things;
