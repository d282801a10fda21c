/*
 * Draws a dawn scene at the foot of a tower: a snail and a man with a stack of baskets climb
 * towards a lit gate, and far below a keeper looks out of a round window. The parts use x from -40
 * to 680, and the outer shift of 40 brings that to 0 to 720. They are painted from back to front,
 * and the tower wall and ledge come after the climbers, so they hide the foot of the gate and the
 * stairs. The keeper comes last because his window reaches over the lower edge of the eaves.
 */
import { fade, shine } from '../grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '../ink/marks';
import { oval } from '../shapes';
import { gold, shades } from '../theme';

const wall = shades(0xd0707a, 0x8e3f5c, 0x5a2a50);
/**
 * The bell hangs from this roof's left tip by a short line at x 524, so moving the tip means
 * moving the line and the bell as well.
 */
const roof = shades(0x7aa0c8, 0x466a9c, 0x26406c);
/**
 * The carrier's front shoe ends at y 288, the height of the lowest tread, and his back shoe at
 * 292, just behind the ledge.
 */
const steps = shades(0xb8c8e0, 0x6f86b4, 0x3a4a7c);
const snailBody = shades(0xf4e08a, 0xb8b45a, 0x6a7a44);
/**
 * Shared by the snail's house, the bun the carrier has dropped and the one in the keeper's hand,
 * so a change here recolours all three.
 */
const dough = shades(0xffffff, 0xfff0d8, 0xd8b498);
/**
 * The stack leans because the carrier lists seven centres by hand, from 398 at the bottom to 386
 * and back to 388 at the top. The place in that list is the index that basket works from.
 */
const bamboo = shades(0xffe8b0, 0xe0a860, 0x98602f);
/**
 * The lid's edge is fixed at y 123, which is the top of basket 6: 225 - 17 * 6. Adding a basket or
 * changing the step of 17 does not move the lid, so its path, its ribs and the red knob must be
 * moved by hand.
 */
const lid = shades(0xfff0c0, 0xe0a04c, 0x94501f);
const trousers = shades(0x7a9ac8, 0x3f5f94, 0x22386a);
/**
 * The body is painted before the head and the near arm after it, so the sleeve lies in front.
 */
const jacket = shades(0xf0886a, 0xc8412f, 0x7a1c2c);
/**
 * Used for the carrier, the keeper and the small climber on the ladder alike.
 */
const skin = shades(0xfff0dc, 0xf4c9a0, 0xc98a6a);
/**
 * Runs from y 290 to 304 and covers the seam where the tower wall begins at 296. The stairs go
 * down to 306 so that their lower edge stays behind it.
 */
const ledge = shades(0xd8e4f4, 0x7a90bc, 0x46588c);
const eaves = shades(0x5f7cb0, 0x3a5288, 0x243464);
/**
 * The window is centred on 320 in the keeper's own units. With his scale and both shifts that is
 * 320 * 0.84 + 52 + 40 = 360.8, about the middle of a picture 720 wide.
 */
const rim = shades(0xe0a070, 0x8a5048, 0x4a2c44);
/**
 * The body is drawn inside the window pane through its `on` option, and it runs down to y 1070,
 * past the pane's lower edge at 1058. The sleeve and hand are separate forms listed after the
 * pane, because they reach out over the rim.
 */
const robe = shades(0x7ab8a8, 0x3f7a78, 0x1f4850);
const cap = shades(0x5a7ab0, 0x476298, 0x344a80);
/**
 * Painted after the face and cap but before the eyes and nose, which would otherwise risk being
 * covered.
 */
const beard = shades(0xffffff, 0xdfe6ee, 0x9fb0c8);
/**
 * Clothes the climber on the ladder. The ladder is listed before him so that he is in front of it,
 * and its rungs are 34 units apart, each shifted about 7 to the right to follow the slope of the
 * rails.
 */
const fur = shades(0xf0c070, 0xc8803c, 0x7a4428);

/** One of the baskets, counted from below. */
const basket = (x: number, index: number): Part => {
  // Higher baskets are narrower and 17 units further up: index 0 has half 35 and y 225, index 3
  // has 35 - 4.8 = 30.2, rounded to 30, and y 174. The straight sides are 15 high, which leaves 2
  // units between neighbours, and the bowed edges close that gap.
  const [half, y] = [Math.round(35 - 1.6 * index), 225 - 17 * index];
  // Gives a curve without its last number, so the caller must add the end height straight after it
  // or the path breaks. For x 398 and half 35, bend(-35, 35, 221) gives C380.5 221 415.5 221 433,
  // and the caller adds 225. Swapping from and to draws the lower edge back from right to left.
  // The edge bows by 3, not 4, since such a curve reaches three quarters of the way to its control
  // points.
  const bend = (from: number, to: number, down: number) => `C${x + from / 2} ${down} ${x + to / 2} ${down} ${x + to}`;
  return all(
    form(bamboo, `M${x - half} ${y}${bend(-half, half, y - 4)} ${y}v15${bend(half, -half, y + 19)} ${y + 15}z`, {
      shade: 0,
    }),
    line('#8a5228', `M${x + 2 - half} ${y + 6}${bend(-half, half - 2, y + 9)} ${y + 6}`, 2, 0.7),
  );
};

/**
 * Four storeys on one pattern: each is 34 units higher than the last and 8 narrower on either
 * side, as is its roof. A roof starts 4 units below the top of its storey and ends 2 above the
 * foot of the next, so no sky shows between them. There are flat patches and no ink, which keeps
 * it distant, and the pale band painted after it in the scene veils its foot.
 */
const farTower: Part = at(
  298,
  292,
  { scale: 0.82 },
  patch('#584a80', 'M-42 0V-24H42V0z'),
  patch('#463c70', 'M-64-20C-48-24-42-30-38-36H38C42-30 48-24 64-20z'),
  patch('#584a80', 'M-34-34V-58H34V-34z'),
  patch('#463c70', 'M-56-54C-40-58-34-64-30-70H30C34-64 40-58 56-54z'),
  patch('#584a80', 'M-26-68V-92H26V-68z'),
  patch('#463c70', 'M-48-88C-32-92-26-98-22-104H22C26-98 32-92 48-88z'),
  patch('#584a80', 'M-18-102V-126H18V-102z'),
  patch('#463c70', 'M-40-122C-24-126-18-132-14-138H14C18-132 24-126 40-122z'),
  line('#463c70', 'M-22-138V-176M22-138V-168M0-138V-184M-30-150H30M-28-164H26', 4),
);

/**
 * Wall and roof run on to x 700, past the visible edge at 680, so that their right-hand outline is
 * not seen. The wall's thin lines are drawn before the doorway, which then hides the parts that
 * would cross it. The warm light is set 8 units in from the left of the dark arch, and what is
 * left of the dark makes the door frame.
 */
const gate: Part = all(
  form(wall, 'M556 60H700V300H556z', { shade: 0, ink: 2.6 }),
  line('#2a1f26', 'M596 150V300M556 170H690', 1.4, 0.6),
  form(flat(0x3a1a3c), 'M590 196V150C590 126 650 126 690 150V196z', { shade: 0, ink: 2.6 }),
  patch('#ffc870', 'M598 196V154C598 138 650 138 690 154V196z', 0.85),
  form(roof, 'M518 116C544 112 560 100 566 78H700V124C610 118 560 120 530 130C520 130 514 122 518 116z', {
    shade: 0,
    ink: 2.6,
  }),
  line('#2a1f26', 'M574 82L560 118M596 82L590 116M618 82L616 116M534 124C570 114 610 112 690 116', 1.4, 0.6),
  line('#2a1f26', 'M524 128V142', 4),
  form(gold, 'M516 142H532L534 156H514z', { shade: 0, ink: 2.2 }),
);

/**
 * Treads are 30 wide and rise by 15, except for the long one from 620 to 690. The pale lines are
 * written out separately, 4 units below each tread and 3 in from its ends: the tread at 273 from
 * 500 to 530 has its line at 277 from 503 to 527. Moving a step means moving its line, and the
 * snail too if it is the step at 243, where it is set down.
 */
const stairs: Part = all(
  form(steps, 'M470 306V288H500V273H530V258H560V243H590V228H620V213H690V198H700V306z', {
    shade: 0,
    on: patch('#1c2450', 'M520 310L700 216V310z', 0.34),
    ink: 2.6,
  }),
  line('#eef6ff', 'M473 292H497M503 277H527M533 262H557M563 247H587M593 232H617M623 217H687', 3, 0.8),
);

/** With a bun for a house. It is ahead. */
const snail: Part = at(
  556,
  243,
  { scale: 0.92 },
  form(snailBody, 'M-30 0C-22-10-10-12 4-12C16-12 18-22 22-30C28-36 38-30 36-20C34-8 28 0 16 1z', { shade: 0 }),
  line('#2a1f26', 'M26-32L24-46M33-31L38-44', 3),
  patch(
    '#2a1f26',
    'M20.6-47a3.4 3.4 0 1 0 6.8 0a3.4 3.4 0 1 0-6.8 0zM34.6-45a3.4 3.4 0 1 0 6.8 0a3.4 3.4 0 1 0-6.8 0z',
  ),
  form(dough, 'M-30-8C-36-36-14-46-6-46C4-46 24-36 16-8C6-4-20-4-30-8z', {
    shade: 0,
    on: patch('#a8625a', 'M4-50C14-30 8-14-10-2H30V-50z', 0.25),
    folds: 'M-6-46L-8-32M-6-44L2-34M-7-44L-16-34',
  }),
  patch('#d8382f', 'M-10-40a3 3 0 1 0 6 0a3 3 0 1 0-6 0z'),
);

/** He brings something to eat, since the stairs are long. */
const carrier: Part = all(
  patch('#1c2450', oval(424, 290, 60, 7), 0.45),
  cord('#a8623c', 'M424 252L376 250L376 150', 5),
  ...[398, 396, 393, 389, 386, 386, 388].map(basket),
  form(lid, 'M359 123C371 117 377 105 391 103C405 105 411 117 423 123C407 128 375 128 359 123z', { shade: 0 }),
  line('#2a1f26', 'M391 105V125M386 108L375 124M396 108L407 124', 1.4, 0.6),
  patch('#d8382f', 'M386.5 101a4.5 4.5 0 1 0 9 0a4.5 4.5 0 1 0-9 0z'),
  line(
    '#fff8e4',
    'M342 178C330 168 344 158 334 146M346 138C336 130 348 120 340 110M436 132C446 124 436 116 444 106M440 172C450 164 442 156 450 148',
    3.4,
    0.8,
  ),
  form(trousers, 'M424 248L408 268L400 288H422L428 276L438 262z', { shade: 0 }),
  form(flat(0x3a2a34), 'M394 284H422L424 292H390z', { shade: 0, ink: 2.2 }),
  form(trousers, 'M430 248L458 258L478 270L474 284H492L494 276L488 258L462 238z', { shade: 0 }),
  form(flat(0x3a2a34), 'M470 278H498L502 288H468z', { shade: 0, ink: 2.2 }),
  form(
    jacket,
    'M414 240C408 214 424 198 448 200C466 204 470 220 462 236C456 252 440 262 424 260C418 256 416 250 414 240z',
    {
      shade: 0,
      on: patch('#3a1030', 'M440 196C452 220 444 244 424 262H480V196z', 0.3),
      folds: 'M424 218L432 246',
      ink: 2.6,
    },
  ),
  cord('#f0c050', 'M420 250C436 256 452 250 464 238', 4.6),
  cord('#e8c088', 'M412 204C430 196 446 210 444 230', 4.6),
  at(
    474,
    196,
    { turn: 8, scale: 0.92 },
    form(skin, 'M-28-2C-30-24-14-32 2-32C22-32 32-18 31-2C31 16 20 28 2 28C-16 28-28 16-28-2z', {
      shade: 0,
      on: patch('#b5654a', 'M16-34C30-6 20 14-4 30H44V-30z', 0.28),
      ink: 2.6,
    }),
    form(flat(0x3a2a3a), 'M-30-2C-34-26-14-36 2-35C24-35 34-20 32-8C16-16-4-18-16-12C-18-4-24 0-30-2z', { shade: 0 }),
    form(flat(0x3a2a3a), 'M-21-40a11 10 0 1 0 22 0a11 10 0 1 0-22 0z', { shade: 0 }),
    line('#e8c050', 'M-18-33L-1-34', 5),
    line('#2a1f26', 'M-2-2L8 2L-2 6M26-3L18 2L26 6', 2.8),
    form(flat(0x7a2c34), 'M4 14C10 10 18 11 20 15C18 22 8 22 4 14z', { shade: 0, ink: 2.2 }),
    patch('#f08a70', oval(0, 12, 5, 3.4), 0.7),
    patch('#f08a70', oval(24, 11, 4, 3.4), 0.7),
  ),
  form(jacket, 'M448 228C456 222 466 228 474 240L484 250C488 258 478 264 472 258L452 246C444 240 442 234 448 228z', {
    shade: 0,
  }),
  form(skin, 'M474 256a8 7.4 0 1 0 16 0a8 7.4 0 1 0-16 0z', { shade: 0, ink: 2 }),
  form(flat(0xbfeef8), 'M515 169C514 179 508 183 503 179C500 174 506 170 515 169z', { shade: 0, ink: 1.8 }),
  form(flat(0xbfeef8), 'M525 185C524 195 518 199 513 195C510 190 516 186 525 185z', { shade: 0, ink: 1.8 }),
  line('#fff4dc', 'M352 268Q340 244 326 272', 3, 0.8),
  form(dough, 'M302 284C300 268 310 262 317 262C324 262 334 268 332 284C324 288 310 288 302 284z', {
    shade: 0,
    ink: 2.2,
  }),
);

/** He has seen them all come up. One of them brings a ladder. */
const keeper: Part = at(
  52,
  138,
  { scale: 0.84 },
  shine('halo', 0xffc870, 320, 1020, 190, 110, 0.5),
  form(rim, 'M254 1004a66 66 0 1 0 132 0a66 66 0 1 0-132 0z', { shade: 0, ink: 2.8 }),
  form(flat(0xffe4a0), oval(320, 1004, 54), {
    shade: 0,
    ink: 0,
    on: all(
      form(robe, 'M276 1070C276 1034 296 1024 318 1024C344 1024 362 1036 364 1070z', { shade: 0 }),
      form(
        skin,
        'M292 996C292 974 304 966 318 966C334 966 346 976 346 996C346 1014 334 1024 318 1024C304 1024 292 1014 292 996z',
        { shade: 0 },
      ),
      form(cap, 'M290 986C290 964 304 956 318 956C334 956 348 966 348 986C330 978 308 978 290 986z', { shade: 0 }),
      form(
        beard,
        'M296 1004C308 998 314 1004 318 1004C324 1004 330 998 342 1004C346 1030 330 1048 318 1052C306 1048 292 1030 296 1004z',
        { shade: 0 },
      ),
      line('#2a1f26', 'M310 1016L314 1040M326 1016L322 1040', 1.4, 0.6),
      line('#2a1f26', 'M302 994q4-5 8 0M326 994q4-5 8 0', 2.6),
      patch('#f0987a', oval(318, 1001, 5, 4)),
    ),
  }),
  form(robe, 'M352 1040C366 1040 382 1052 388 1066L376 1074C368 1064 356 1058 346 1058z', { shade: 0 }),
  form(skin, 'M376 1074a8 7 0 1 0 16 0a8 7 0 1 0-16 0z', { shade: 0, ink: 2 }),
  form(dough, 'M374 1094C372 1080 380 1075 386 1075C393 1075 402 1081 400 1094C392 1098 382 1098 374 1094z', {
    shade: 0,
    ink: 2.2,
  }),
  cord(
    '#c88a5a',
    'M442 1106L518 1500M478 1100L555 1500M452 1158H489M459 1192H496M465 1226H502M472 1260H509M478 1294H515M485 1328H522M491 1362H528M498 1396H535M505 1430H542M511 1464H548M518 1498H555',
    5.4,
  ),
  cord('#5f7cb8', 'M440 1160L446 1182L462 1186M460 1160L474 1176L470 1190', 6.4),
  form(skin, 'M428 1110C420 1104 414 1100 408 1100C402 1102 404 1110 410 1112L426 1122z', { shade: 0, ink: 2.2 }),
  form(skin, 'M423 1098a19 18 0 1 0 38 0a19 18 0 1 0-38 0z', { shade: 0 }),
  form(
    flat(0x3a2a3a),
    'M422 1098C420 1080 434 1076 444 1077C460 1078 466 1092 460 1106C452 1100 450 1092 448 1088C440 1094 430 1094 422 1098z',
    { shade: 0, ink: 2.2 },
  ),
  patch('#2a1f26', 'M427.6 1099a2.4 3 0 1 0 4.8 0a2.4 3 0 1 0-4.8 0zM438.6 1097a2.4 3 0 1 0 4.8 0a2.4 3 0 1 0-4.8 0z'),
  form(flat(0x7a2c34), 'M432.6 1108a3.4 3 0 1 0 6.8 0a3.4 3 0 1 0-6.8 0z', { shade: 0, ink: 1.6 }),
  form(fur, 'M432 1156C428 1124 436 1116 450 1116C466 1118 470 1130 472 1156L464 1168L454 1160L444 1170z', {
    shade: 0,
  }),
  cord('#f0b868', 'M464 1124L478 1134L486 1128', 6.4),
);

/** The foot of the tower at dawn. */
export const steamerStairs: Part = at(
  40,
  0,
  {},
  fade('sky', [0x1e2a56, 0x323c70, 0xa06488, 0xf59a80, 0xffd08a], 'M-40 0H680V420H-40z', 'x2="1" y2="0"'),
  shine('dawn', 0xfff2b8, 470, 200, 230, 170, 0.9),
  patch(
    '#f0b8b0',
    'M-40 262C40 236 80 240 110 252C140 226 190 228 214 248C250 230 300 232 330 254C380 236 420 244 470 262V330H-40z',
    0.24,
  ),
  farTower,
  patch('#cfa0b4', 'M-50 290C50 262 100 270 140 282C200 262 270 268 320 286C370 272 420 274 470 290V330H-50z', 0.34),
  gate,
  stairs,
  snail,
  carrier,
  fade('tower', [0x6a4a7c, 0x4a3a70, 0x34305e, 0x26264e, 0x1a1c3e], 'M-40 296H680V1410H-40z'),
  line(
    '#14143a',
    'M-40 340H680M-40 400H680M-40 520H680M-40 580H680M-40 700H680M-40 760H680M80 296V400M240 296V400M400 296V400M560 296V400M160 400V880M320 400V880M480 400V880',
    2.4,
    0.28,
  ),
  form(ledge, 'M-50 290H690V304H-50z', { shade: 0, ink: 2.6 }),
  patch('#14143a', 'M-40 304H680V320H-40z', 0.4),
  form(eaves, 'M-60 924C30 920 60 908 76 884H564C580 908 610 920 700 924V936C500 924 140 924-60 936z', {
    shade: 0,
    ink: 2.6,
  }),
  line(
    '#2a1f26',
    'M96 888L69 924M128 888L104 924M160 888L140 924M192 888L176 924M224 888L212 924M256 888L248 924M288 888L284 924M320 888L320 924M352 888L355 924M384 888L391 924M416 888L427 924M448 888L463 924M480 888L499 924M512 888L535 924M544 888L570 924',
    1.4,
    0.6,
  ),
  keeper,
);
