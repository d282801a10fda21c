import { billow, fade, ridge, shine } from '#art/grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '#art/ink/marks';
import { glimpse } from '#art/places/Place';
import { framed } from '#art/scenes/banner';
import { each, oval } from '#art/shapes';
import { shades } from '#art/theme';
import type { Drawing, Size } from '#engine';

// What one sees of each land from its card, 584 x 220. Texts stand on the left half.

interface Garden {
  /** The colour behind the texts. */
  readonly dusk: number;
  readonly air: Part;
  readonly things: Part;
}

const leaf = shades(0xc8e88c, 0x6fae5c, 0x2f6c48);
const root = shades(0xffffff, 0xfff2ec, 0xe0b8c0);
const wood = shades(0xe8b888, 0x966450, 0x48303c);
const tile = shades(0xf4a078, 0xb84c3c, 0x5c2430);
const stone = shades(0xdce4e4, 0x8ca4ac, 0x445c6c);
const cloud = shades(0xffffff, 0xf4f0fc, 0xb8b4e0);
const still = { shade: 0, ink: 2 } as const;

/** They walk by themselves. */
const radish = (x: number, y: number, scale: number, ...worn: readonly Part[]): Part =>
  at(
    x,
    y,
    { scale },
    line('#8a4c5c', 'M-9-10L-17 2H-24M9-10L16 2H9', 4.5),
    ...worn,
    form(
      leaf,
      'M0-58C-12-64-22-80-20-92C-8-88-2-78 1-66C3-82 12-92 24-94C24-80 14-66 4-60C18-70 30-68 38-60C26-52 12-52 0-56C-12-52-26-52-38-60C-28-70-12-70 0-58z',
      still,
    ),
    form(root, 'M0-2C-28-4-32-40-17-54C-8-62 8-62 17-54C32-40 28-4 0-2z', {
      ink: 2.6,
      shade: 5,
      on: patch('#ec88a8', 'M-34-64H34V-44C20-36 8-48-4-40C-16-32-24-44-34-38z'),
    }),
    patch('#2a1f26', `${oval(-7, -29, 3.2, 4.4)}${oval(10, -29, 3.2, 4.4)}`),
    line('#2a1f26', 'M-4-19q5 5 10 0', 2.4),
  );

const meadow = (sky: readonly number[], land: readonly number[], far: number): Part =>
  all(
    fade('sky', sky, 'M0 0H584V150H0z'),
    shine('sun', 0xfffbe0, 452, 110, 190, 110, 0.9),
    ridge(far, '-20,130! 90,96 190,118 300,84 400,112 500,90 600,116!', 0.7, 160),
    fade('land', land, '0,140! 150,128 300,136 450,126 584,138! 584,220! 0,220!'),
  );

const cabbages = (y: number, size: number): Part =>
  all(
    patch('#5c4a3c', `M318 ${y - 3}H584V${y + 9 * size}H306z`, 0.55),
    form(
      leaf,
      each(6, index => {
        const [x, half] = [336 + index * 46, 15 * size];
        return `M${x - half} ${y}q${-half * 0.3} ${-half} ${half * 0.5} ${-half * 1.1}q${half * 0.5} ${-half * 0.5} ${half} 0q${half * 0.8} ${half * 0.1} ${half * 0.5} ${half * 1.1}z`;
      }),
      still,
    ),
  );

/** Breakfast takes the morning off. */
const kitchenGarden: Garden = {
  dusk: 0x1f4c48,
  air: all(meadow([0x8cccd0, 0xd8f0d4, 0xfff0c0], [0xd4ec9c, 0x88bc70, 0x3f7c60], 0x84b898)),
  things: all(
    cord('#a8744c', 'M320 148V108M380 146V104M440 144V102M500 146V104M560 148V108M306 122L574 120M306 136L574 134', 4),
    cabbages(166, 0.9),
    radish(548, 174, 0.72),
    radish(492, 186, 0.86),
    cabbages(206, 1.3),
    radish(
      414,
      200,
      1.2,
      cord('#c87c48', 'M22-26L50-104', 4),
      form(tile, 'M14-96C22-134 82-134 94-100C84-106 76-104 70-98C62-106 50-106 44-98C34-106 24-104 14-96z', still),
    ),
  ),
};

/** The water is above. Fish look down on whoever comes. */
const hangingPool: Garden = {
  dusk: 0x102c44,
  air: all(
    fade('cave', [0x3c8c98, 0x2c6480, 0x1c3c5c, 0x142c48], 'M0 0H584V220H0z'),
    shine('light', 0xb8f4e4, 446, 64, 220, 110, 0.8),
  ),
  things: all(
    form(shades(0xc8f8ec, 0x5cc0c0, 0x2c7c94), '336,-10! 340,40 370,62 420,58 470,74 530,60 600,68! 600,-10!', {
      ink: 2.6,
      shade: 0,
      on: line('#ecfff8', 'M360 22q26 10 54 0M430 40q26 9 52 0M520 18q22 9 48 0', 3, 0.7),
    }),
    at(
      398,
      58,
      {},
      form(
        shades(0xffe4f0, 0xf494b8, 0xa84878),
        'M-30 0C-34 22-18 34 0 46C18 34 34 22 30 0C18 4-18 4-30 0zM-9 0C-14 20-8 36 0 46C8 36 14 20 9 0z',
        still,
      ),
    ),
    at(
      494,
      42,
      { turn: 62 },
      form(
        shades(0xffd090, 0xf48444, 0xa83c34),
        'M-30 0C-18-20 16-20 30 0L50-14C46-2 46 2 50 14L30 2C16 20-18 20-30 0z',
        { ink: 2.4, shade: 4 },
      ),
      patch('#2a1f26', oval(-16, -4, 3.4)),
    ),
    line('#c8f8ec', 'M360 88v14M420 112v16M462 96v12M556 92v20', 3.4, 0.8),
    form(stone, '340,230! 356,194 400,178 470,182 540,172 600,196! 600,230!', { ink: 2.6, shade: 10 }),
    at(
      438,
      180,
      {},
      form(
        shades(0xd4f090, 0x7cb84c, 0x3c6c3c),
        'M-26 0C-34-14-26-30-14-32C-14-42-2-42 0-34C2-42 14-42 14-32C26-30 34-14 26 0z',
        { ink: 2.4, shade: 5 },
      ),
      patch('#2a1f26', `${oval(-7, -34, 2.6)}${oval(8, -34, 2.6)}`),
      line('#2a1f26', 'M-8-18q8 5 16 0', 2.4),
      cord('#5c9c54', 'M26-8L40-62', 4),
      form(leaf, 'M-26-58C-10-92 74-96 96-58C78-66 62-54 40-62C16-52-6-66-26-58z', {
        ink: 2.4,
        shade: 4,
        folds: 'M40-62L16-76M40-62L62-78M40-62V-82',
      }),
    ),
  ),
};

const goose = (x: number, y: number): Part =>
  at(
    x,
    y,
    {},
    line('#e88c3c', 'M-5-6V4M6-6V4', 3.4),
    form(root, 'M-30-18C-20-2 14 0 20-14C24-26 18-34 20-46C21-56 4-58 5-46C6-34 4-30-8-30C-18-30-24-26-30-18z', {
      ink: 2.4,
      shade: 4,
    }),
    form(flat(0xf4a048), 'M19-50L32-46L19-43z', still),
    patch('#2a1f26', oval(13, -48, 2)),
  );

/** The wall has been gone for an age. One still goes through the gate. */
const oldGate: Garden = {
  dusk: 0x4c3c50,
  air: all(
    meadow([0x9cbce8, 0xf0d8e0, 0xffe8c0], [0xf4dca4, 0xc4a878, 0x74685c], 0xa8a0c0),
    fade('path', [0xfff4d0, 0xe8d0a0], '412,136! 456,136! 452,160 430,190 410,220! 240,220! 330,196 400,164'),
  ),
  things: all(
    form(stone, 'M376 146V54H398V146zM468 146V54H490V146z', { ink: 2.6, shade: 5 }),
    form(tile, 'M350 56C364 52 370 36 374 24H492C496 36 502 52 516 56L510 68H356z', {
      ink: 2.6,
      shade: 8,
      folds: 'M398 28L392 62M420 28L418 62M446 28L448 62M468 28L474 62',
    }),
    form(wood, 'M386 18H480V28H386z', still),
    form(stone, 'M530 150L536 130L556 126L568 150z', still),
    form(wood, 'M398 142V70L416 78V152zM468 142V70L450 78V152z', { ink: 2.4, shade: 3 }),
    goose(440, 160),
    goose(402, 182),
    goose(362, 206),
  ),
};

const wings = (scale: number): Part =>
  all(
    ...[false, true].map(isMirrored =>
      at(
        0,
        -34,
        { isMirrored, scale },
        form(cloud, 'M14 4C30-28 64-36 80-28C74-20 70-16 62-12C68-8 62-2 52 0C54 6 44 12 18 14z', still),
      ),
    ),
  );

/** Here the radishes fly, and so does the way in. */
const cloudGarden: Garden = {
  dusk: 0x2c3c74,
  air: all(
    fade('sky', [0x4c78c8, 0x8cb8ec, 0xf0dcf4, 0xffecd0], 'M0 0H584V220H0z'),
    shine('sun', 0xfff8d8, 430, 130, 220, 120, 0.9),
  ),
  things: all(
    billow(cloud, '366,214,26 406,208,32 462,212,38 520,204,34 576,208,32', 2.4),
    line('#9c78b0', 'M394 190h40M452 188h44M512 186h40', 4, 0.5),
    form(
      leaf,
      each(5, index => `M${390 + index * 38} 190q-6-18-16-18q4-8 16 4q0-14 8-18q4 8-2 18q10-12 18-6q-4 12-18 20z`),
      still,
    ),
    radish(386, 116, 0.62, wings(0.8)),
    radish(550, 78, 0.5, wings(0.9)),
    at(
      472,
      142,
      { turn: 8, scale: 0.9 },
      wings(1.15),
      form(wood, 'M-26 4V-66C-26-92 26-92 26-66V4z', { ink: 2.8, shade: 5, folds: 'M-9 0V-80M9 0V-80' }),
      patch('#f4c44c', oval(16, -34, 4)),
    ),
  ),
};

const gardens: readonly Garden[] = [kitchenGarden, hangingPool, oldGate, cloudGarden];

export function gardenCard(mapId: number, { width, height }: Size): Drawing {
  const { dusk, air, things } = gardens[(mapId - 1) % gardens.length];
  const [scene, inFront] = [air, things].map(part => glimpse(part, { left: 0, top: 0, width, height }).svg);
  return framed(width, height, dusk, scene, inFront);
}
