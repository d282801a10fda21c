import { fade, puddle, ridge, shine } from '#art/grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { oval } from '#art/shapes';
import { shades } from '#art/theme';

export const GROUP = { width: 584, height: 216 } as const;

const straw = shades(0xfff0b0, 0xe0b45c, 0x94683c);
const wood = shades(0xe8b888, 0x966450, 0x48303c);
const china = shades(0xffffff, 0xdcecf4, 0x84a4c0);
const clay = shades(0xe8a47c, 0xa8604c, 0x582c34);
const cloth = shades(0xf8a08c, 0xc84c48, 0x6c1c30);
const fur = shades(0xfff8e8, 0xf0c890, 0xa87850);

interface Group {
  /** The colour behind the texts. */
  readonly dusk: number;
  readonly air: Part;
  readonly things: Part;
}

const sandal = (x: number, y: number, turn: number): Part =>
  at(
    x,
    y,
    { turn },
    patch('#5c3c34', puddle(4, 10, 40), 0.4),
    form(straw, 'M-38 2C-40-14-20-18 0-14C20-18 44-14 42 2C36 12-30 12-38 2z', { ink: 2.4, shade: 4 }),
    cord('#c84c48', 'M-22-8C-8-34 14-30 24-8M4-28L8-6', 4),
  );

/** They know the way by now. */
const road: Group = {
  dusk: 0x4c3444,
  air: all(
    fade('dawn', [0x7c8cc0, 0xf0b4a0, 0xffe0a8], 'M0 0H584V130H0z'),
    shine('sun', 0xfff4c8, 470, 106, 180, 90, 1),
    ridge(0xa87c94, '-20,110! 90,70 190,96 300,60 410,94 510,66 600,100!', 0.6, 140),
    fade('land', [0xd8cc84, 0x9c9c60, 0x54604c], '0,122! 150,112 300,120 450,110 584,120! 584,216! 0,216!'),
    patch('#f4dca8', '452,114! 470,114! 480,130 520,150 584,176! 584,216! 330,216! 430,166 456,134', 0.9),
  ),
  things: all(
    cord('#966450', 'M398 132V34', 7),
    form(wood, 'M366 44H424L440 56L424 68H366z', { ink: 2.4, shade: 4 }),
    form(wood, 'M432 78H378L364 89L378 100H432z', { ink: 2.4, shade: 4 }),
    sandal(470, 134, -10),
    sandal(536, 106, -14),
  ),
};

const cup = (x: number): Part =>
  all(
    form(
      china,
      `M${x - 17} 92H${x + 17}C${x + 15} 112 ${x + 8} 116 ${x} 116C${x - 8} 116 ${x - 15} 112 ${x - 17} 92z`,
      {
        ink: 2.4,
        shade: 4,
      },
    ),
    line('#ffffff', `M${x - 4} 84q-8-10 0-18t0-16`, 3, 0.7),
  );

/** Whoever comes, there is one cup more. */
const table: Group = {
  dusk: 0x4c2c2c,
  air: all(
    fade('room', [0xb86c50, 0xe0a068, 0xf4c888], 'M0 0H584V216H0z'),
    shine('lamp', 0xfff0b8, 450, 60, 190, 110, 0.9),
    line('#8c4c3c', 'M330 0V216M584 0V216M330 40H584', 6, 0.35),
  ),
  things: all(
    form(wood, 'M318 112H600V132H318z', { ink: 2.6, shade: 0 }),
    form(cloth, 'M352 112H420V150L386 166L352 150z', { ink: 2.4, shade: 5 }),
    at(
      482,
      114,
      {},
      cord('#84a4c0', 'M36-48C68-52 62-12 32-14', 6),
      form(china, 'M-40-34L-66-62L-56-68L-28-52z', { ink: 2.4, shade: 0 }),
      form(china, 'M-42 0C-56-40-34-64 0-64C34-64 54-40 42 0z', { ink: 2.6, shade: 8 }),
      form(china, 'M-20-62C-14-74 14-74 20-62zM-6-72a6 6 0 1 1 12 0z', { ink: 2.4, shade: 0 }),
      line('#3c78b0', 'M-28-30q14-16 28 0t28 0', 4),
    ),
    cup(386),
    cup(556),
  ),
};

/** The rice is safe. Nobody has told the cat what from. */
const household: Group = {
  dusk: 0x1c2444,
  air: all(
    fade('night', [0x1c2850, 0x34406c, 0x5c5470], 'M0 0H584V216H0z'),
    shine('fire', 0xffb868, 460, 110, 200, 120, 0.75),
    fade('floor', [0x6c5058, 0x3c3048], 'M0 130H584V216H0z'),
  ),
  things: all(
    cord('#966450', 'M560 20L534 104', 6),
    form(straw, 'M514 96L550 104L548 150L504 138z', { ink: 2.4, shade: 5, folds: 'M524 102L516 138M536 104L530 142' }),
    patch('#1c1830', puddle(448, 146, 78), 0.5),
    form(clay, 'M398 62H498C520 90 514 130 490 146H406C382 130 376 90 398 62z', { ink: 2.8, shade: 11 }),
    line('#f0c8a0', 'M394 92Q448 106 502 92', 4, 0.7),
    form(wood, 'M390 50H506V64H390z', { ink: 2.6, shade: 0 }),
    form(fur, 'M400 50C396 26 426 18 452 22C482 18 504 30 500 50z', { ink: 2.6, shade: 6 }),
    form(fur, 'M394 50C388 32 396 26 396 14L408 22H422L434 14C436 26 440 36 430 50z', { ink: 2.6, shade: 4 }),
    line('#2a1f26', 'M402 36q5 4 10 0M418 36q5 4 10 0M412 43h5', 2.4),
    line('#ffffff', 'M508 36h10l-10 10h10M526 18h8l-8 9h8', 3, 0.9),
    patch('#f0c890', oval(494, 46, 10, 5)),
  ),
};

const groups: readonly Group[] = [road, table, household];

export const art = pictures('ui/monthTask', {
  group(iconId: number) {
    const { dusk, air, things } = groups[iconId % groups.length];
    const [scene, inFront] = [air, things].map(part => glimpse(part, { left: 0, top: 0, ...GROUP }).svg);
    return framed(GROUP.width, GROUP.height, dusk, scene, inFront);
  },
});
