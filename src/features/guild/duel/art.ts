import { pictures } from '#art/lazy';
import { darker, glow, lighter, line, solid, sword, tint } from '#art/scenes/parts';
import { onBothSides, oval, plaque, turned, wash } from '#art/shapes';
import { document, linear, path } from '#art/svg';
import { color } from '#art/theme';

/** The own guild is blue wherever two meet, and its opponent red. */
export const sideColor = { left: 0x3f8fd0, right: 0xd2503c } as const;
/** The same for writing on a dark ground. */
export const scoreColor = { left: 0xb4ddff, right: 0xfeb6b6 } as const;
export type SideName = keyof typeof sideColor;

export const ROW = { width: 584, height: 88 };
const CLASH = 72;

function barHalf(side: SideName) {
  const dye = sideColor[side];
  const fill = `<defs>${linear('dye', [lighter(dye, 0.45), dye, darker(dye, 0.35)])}</defs>`;
  return document(24, 22, fill + path('M0 0h24v22H0z', 'fill="url(#dye)"'), 4);
}

function rowGround(isOwn: boolean, height = ROW.height) {
  const { width } = ROW;
  const depth = isOwn ? 0.42 : 0.66;
  const dyes = [darker(sideColor.left, depth), color.nightDeep, darker(sideColor.right, depth)];
  const shape = plaque(2, 2, width - 4, height - 4, 8);
  return document(
    width,
    height,
    `<defs>${linear('dyes', dyes, 'x2="1" y2="0"')}</defs>${path(shape, 'fill="url(#dyes)"')}` +
      line(shape, isOwn ? color.goldLight : color.goldDeep, isOwn ? 3 : 1.2) +
      wash(oval(width / 2, height / 2, 23), color.paperDeep),
  );
}

function clash() {
  const swords = onBothSides(turned(12, 8, 135, sword(62)), CLASH);
  return document(CLASH, CLASH, glow(CLASH / 2, CLASH / 2, CLASH / 2, tint.ember) + swords);
}

export const art = pictures('ui/faction/duel', {
  barHalf,
  rowGround,
  clash,
  barFrame: () => document(60, 32, solid(plaque(1, 1, 58, 30, 5), tint.gold) + wash('M4 4h52v24H4z', color.ink), 12),
  /** Hangs where no opponent does. */
  blankFlag: () => document(64, 80, solid('M9 6H55V60L32 77 9 60z', tint.darkStone) + line('M4 6H60', tint.wood, 5)),
});
