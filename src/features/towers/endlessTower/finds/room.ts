import { all, at, flat, form, glow, line, patch } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse } from '#art/places/Place';
import { oval } from '#art/shapes';
import { gold, shades } from '#art/theme';

/** The top of the table, below the middle of the window. */
export const TABLE = 176;
export const ROOM = { width: 920, above: 500, below: 440 };

const plaster = shades(0xd89a62, 0x8a5236, 0x432634);
const lacquer = shades(0xd8604a, 0xa23226, 0x581620);
const wood = shades(0xb97a48, 0x6f4028, 0x38202a);
const paper = shades(0xffe9a8, 0xf0883c, 0xb8382a);

const lantern = all(
  line('#e9bf5e', 'M0-90V-40M0 44V92', 3),
  glow(0xffc868, 0, 0, 110, 0.7),
  form(paper, oval(0, 0, 36, 40), { shade: 8, folds: 'M-14-38C-24-14-24 14-14 38M14-38C24-14 24 14 14 38' }),
  form(gold, 'M-18-46H18V-36H-18zM-18 36H18V46H-18z', { shade: 2, ink: 2 }),
  form(lacquer, 'M-7 62H7L10 96H-10z', { shade: 2, ink: 2 }),
);

const column = all(
  form(lacquer, 'M-30-510H30V232H-30z', { shade: 14, ink: 3 }),
  line('#ff9c78', 'M-18-500V190', 5, 0.6),
  form(gold, 'M-38 196H38V236H-38z', { shade: 6 }),
);

/** A room high up in the tower. The moon looks in, and on the table lies what was looked for. */
const room = all(
  form(plaster, 'M-470-510H470V236H-470z', { shade: 0, ink: 0 }),
  form(wood, oval(0, -40, 214), { shade: 10, ink: 3 }),
  form(shades(0x6a78c0, 0x2c3a78, 0x161c48), oval(0, -40, 190), {
    shade: 0,
    on: all(
      glow(0xfff0c0, 70, -120, 150, 0.6),
      patch('#fff3cc', oval(70, -120, 54)),
      patch('#4a5a9c', 'M-200 90C-150 20-110 30-70 60C-30 0 20 10 60 66C100 20 150 30 200 90V200H-200z', 0.8),
      patch('#e8ecff', [oval(-110, -130, 3), oval(-60, -170, 2.4), oval(-140, -60, 2.4), oval(-20, -110, 2)].join('')),
    ),
  }),
  line('#38202a', 'M-134-174L-134 94M134-174L134 94M-190-40H-134M134-40H190', 9),
  at(-286, 0, {}, column),
  at(286, 0, {}, column),
  at(-206, -210, { scale: 0.86 }, lantern),
  at(206, -210, { scale: 0.86 }, lantern),
  form(wood, 'M-470 232H470V470H-470z', { shade: 0, ink: 3, folds: 'M-470 268H470M-470 316H470M-470 380H470' }),
  patch('#ffd890', 'M-170 250H170L260 330H-260z', 0.28),
  form(flat(0x38202a), 'M-146 190H-116V258H-146zM116 190H146V258H116z', { shade: 0 }),
  form(wood, 'M-150 166H150L176 184V198H-176V184z', { shade: 4, ink: 3 }),
  line('#ffd8a0', 'M-148 170H148', 3, 0.8),
);

export const art = pictures('ui/endlessTower/finds', {
  room: () =>
    glimpse(room, { left: -ROOM.width / 2, top: -ROOM.above, width: ROOM.width, height: ROOM.above + ROOM.below }),
});
