/*
 * Draws a hot field at noon, an old tree on its threshing floor, and a straw cushion, as three
 * separate exports. The field is a background in the coordinates of a picture 720 wide and 1386
 * high. The tree and the cushion are set around their own origins instead, so a caller has to
 * place them. Under the tree, the order is floor, shade, trunk, leaves and then the dog, which
 * sits in front of the trunk at y 176.
 */
import { billow, fade, puddle, ridge, shine } from '../grounds/parts';
import { all, at, cord, form, line, type Part, patch } from '../ink/marks';
import { each } from '../shapes';
import { gold, shades } from '../theme';

/**
 * For the ricks and for the plain cushion. The loose straw and the plaited lines are given as flat
 * colours where they are drawn, so they don't follow a change here.
 */
const straw = shades(0xfff0a8, 0xe8bf58, 0xa8742e);
const earth = shades(0xfff0cc, 0xe8cc98, 0xc09a68);
/**
 * The trunk's branches end in bare points near y -190 and -200. The leaves have to come after it
 * to cover them.
 */
const bark = shades(0xc99a72, 0x8a5c42, 0x4a3030);
/**
 * The lighter part of the crown. It is drawn over a darker and wider mass whose palette is written
 * in place, and the dark rim left around it gives the crown its depth.
 */
const leaves = shades(0xb8d878, 0x6f9f48, 0x2f6038);
const fur = shades(0xffe0b0, 0xe0a868, 0x9a6034);
/**
 * Only the dog's cushion uses this, which sets it apart from the straw one.
 */
const silk = shades(0xf49a9a, 0xc43c54, 0x74203c);

/**
 * The foot is the y on which the rick stands, and size scales it about that point, so a change of
 * size keeps it on the ground. The pole reaches 138 above the foot: at a foot of 350 and a size of
 * 0.9 its tip is at about 226. The straw goes up to 118 and is drawn after the pole, so just the
 * top 20 show. For depth, the smaller ricks are given a foot higher up the picture.
 */
const rick = (x: number, foot: number, size: number): Part =>
  at(
    x,
    foot,
    { scale: size },
    patch('#8a6a3a', puddle(0, 0, 84), 0.35),
    cord('#8a5c42', 'M0-110V-138', 6),
    form(straw, '-64,0! -74,-46 -54,-92 0,-118 54,-92 74,-46 64,0!', {
      shade: 14,
      folds: 'M-40-92L-52-20M-18-108L-24-10M4-110L6-10M24-104L36-16M44-90L58-30',
    }),
    line('#a8742e', 'M-70-50C-30-36 30-36 70-50', 4),
  );

/** Noon on the fields: no wind, and no shade but one. */
export const noonFields: Part = all(
  fade('sky', [0xf6c860, 0xfde498, 0xfff8dc, 0xfff8dc], 'M0 0H720V330H0z'),
  shine('sun', 0xffffff, 360, 70, 420, 190, 0.95),
  ridge(0xe4cf8c, '-20,286! 70,240 160,262 250,226 350,258 450,222 560,262 650,232 740,280!', 1, 400),
  fade('field', [0xc9c468, 0xd8c464, 0xcfb058, 0xcfb058, 0xcfb058], 'M0 288H720V1386H0z'),
  line(
    '#a89a4c',
    `M0 312H720M0 346H720M0 396H720${each(9, index => `M${360 + (index - 4) * 70} 290L${360 + (index - 4) * 190} 480`)}`,
    2.4,
    0.5,
  ),
  line('#ffffff', 'M40 276q14-8 28 0t28 0t28 0M560 272q14-8 28 0t28 0t28 0M300 280q14-8 28 0t28 0t28 0', 3, 0.7),
  rick(112, 350, 0.9),
  rick(186, 322, 0.5),
  rick(614, 346, 0.84),
  rick(536, 318, 0.46),
);

/** Plaited from straw. Whoever preaches sits on one. */
export const cushion: Part = all(
  form(straw, 'M-64 0V14C-64 36 64 36 64 14V0z', { shade: 10 }),
  form(straw, 'M-64 0a64 17 0 1 0 128 0a64 17 0 1 0-128 0z', {
    shade: 0,
    folds: 'M-44 0a44 11 0 1 0 88 0a44 11 0 1 0-88 0zM-22 0a22 5 0 1 0 44 0a22 5 0 1 0-44 0z',
  }),
);

/** The best cushion is taken. Five immortals walk round it. */
const dog: Part = at(
  0,
  176,
  {},
  patch('#8a6a3a', puddle(0, 8, 92), 0.4),
  form(silk, '-84,-6! -64,-26 64,-26 84,-6! 64,16 -64,16', { shade: 8, hem: 'M-84-4C-40 6 40 6 84-4', hemWidth: 5 }),
  form(gold, 'M-84-6L-98 2L-92 14L-80 4zM84-6L98 2L92 14L80 4z', { shade: 2, ink: 2 }),
  form(fur, '-44,-16! -52,-40 -34,-64 4,-70 40,-60 56,-36 50,-14!', { shade: 10 }),
  patch('#9a6034', '6,-69 34,-62 46,-46 24,-42 6,-52', 0.7),
  form(fur, '54,-22,16 40,-8,16 10,-6,14 -16,-10,8', { shade: 4 }),
  form(fur, '-72,-14 -70,-36 -50,-48 -28,-38 -24,-16 -46,-6', { shade: 6 }),
  form(shades(0xd89a68, 0x9a6034, 0x5c3820), '-40,-46! -24,-48 -14,-28 -24,-18 -34,-28', { shade: 3 }),
  patch('#2a1f26', 'M-74-24a6 5 0 1 0 .1 0z'),
  line('#2a1f26', 'M-58-28q6 5 12 0M-68-12q6 4 12 0', 3),
);

/** An old tree and the threshing floor in its shade. The tree's foot is (0, 0). */
export const threshingFloor: Part = all(
  form(earth, 'M-372 100a372 150 0 1 0 744 0a372 150 0 1 0-744 0z', { shade: 0, ink: 2 }),
  line('#b88a54', 'M-320 104a320 122 0 1 0 640 0a320 122 0 1 0-640 0z', 3, 0.5),
  patch('#6a4a5c', puddle(0, 40, 250), 0.3),
  patch('#e8bf58', '-180,196 -100,160 -90,220 -130,236', 0.5),
  line(
    '#b8842e',
    'M96 226C140 232 190 214 214 190M88 214C130 220 176 202 200 180M82 200C120 206 160 192 186 170',
    5,
    0.7,
  ),
  form(
    bark,
    '-72,8! -46,-30 -38,-100 -76,-190! -20,-170 0,-200 20,-170 78,-190! 38,-100 46,-30 76,8! 30,0 0,10 -30,0',
    {
      shade: 18,
      ink: 3,
      folds: 'M-24-10C-14-60-18-110-34-150M8 0C4-50 8-100 4-140M32-10C24-60 28-100 42-150',
    },
  ),
  billow(
    shades(0x8fb860, 0x4c7a40, 0x1f4a34),
    '-186,-190,46 -126,-214,60 -52,-246,68 40,-250,70 118,-220,62 184,-188,46 0,-180,60 -90,-176,44 90,-178,44',
    3,
  ),
  billow(leaves, '-140,-226,42 -76,-272,54 4,-300,58 82,-274,52 144,-224,40 -30,-226,48 48,-224,46', 2.6),
  dog,
);
