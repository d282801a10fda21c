import { all, at, form, line, type Part, patch } from '#art/ink/marks';
import { pictures } from '#art/lazy';
import { glimpse, place } from '#art/places/Place';
import { whisperWall } from '#art/places/whisperWall';
import { line as stroke } from '#art/scenes/parts';
import { oval, rounded, wash } from '#art/shapes';
import { document } from '#art/svg';
import { color, shades } from '#art/theme';

const seal = (fill: number, sign: string) =>
  document(48, 48, wash(oval(24, 24, 23), color.paper) + wash(oval(24, 24, 20), fill) + stroke(sign, color.paper, 5));

const paper = shades(0xffffff, 0xfbf3e0, 0xe0d0b0);

/** What somebody says without a word. */
const bubble = (sign: Part) =>
  glimpse(
    all(form(paper, 'M-24-4C-26-24 24-26 25-4C25 10 14 15 4 15L-2 25L-8 15C-18 13-24 8-24-4z', { shade: 4 }), sign),
    { left: -30, top: -26, width: 60, height: 54 },
  );

export const art = pictures('ui/relationPuzzle', {
  /** Where everybody speaks of everybody. */
  wall: () => place(whisperWall),
  /** White, so that a head can tint it. */
  mat: () =>
    document(
      104,
      104,
      wash(rounded(1, 3, 102, 101, 14), color.ink, 0.3) + wash(rounded(1, 0, 102, 101, 14), color.white),
    ),
  /** Somebody who is still to be found. */
  stranger: () =>
    document(
      88,
      88,
      wash(rounded(0, 0, 88, 88, 8), 0xf3e8cf) +
        wash(`${oval(44, 38, 21, 23)}${oval(44, 13, 8)}M10 88q2-26 34-28q32 2 34 28z`, 0xc9b18a) +
        stroke('M35 32q0-9 9-9t9 8q0 5-5 8t-4 7M44 55v.5', color.cinnabar, 6),
    ),
  pin: () =>
    document(
      24,
      26,
      wash(oval(14, 18, 8, 6), color.ink, 0.35) +
        wash(oval(12, 11, 9), color.cinnabarDeep) +
        wash(oval(11, 10, 7), color.cinnabar) +
        wash(oval(9, 7, 2.5), color.white, 0.8),
    ),
  /** Where the plaster has come off. */
  bricks: () =>
    glimpse(
      form(
        shades(0xd89a78, 0xb87458, 0x8a4c40),
        '4,30! 30,10 76,16 104,4! 150,18 168,52! 146,70 150,92! 96,84 60,98! 34,80 10,76! 16,52',
        {
          ink: 2,
          line: '#8a6240',
          shade: '0,0! 180,0! 180,14! 60,22 14,50! 0,100!',
          on: line(
            '#e8c8a0',
            'M0 34H180M0 58H180M0 82H180M40 10V34M92 10V34M140 10V34M22 34V58M70 34V58M118 34V58M46 58V82M98 58V82M142 58V82M70 82V100',
            4,
          ),
        },
      ),
      { left: 0, top: 0, width: 172, height: 102 },
    ),
  /** Somebody had to wait here before. */
  scribble: () =>
    glimpse(
      line(
        '#8a6240',
        'M14 40C10 18 30 8 46 12C62 8 82 18 78 40C76 62 16 62 14 40zM18 24L14 4L32 13M74 24L78 4L60 13M32 32v5M60 32v5M46 42l-4 4h8zM46 46q-5 8-12 3M46 46q5 8 12 3M10 40L-6 36M10 46L-6 50M82 40L98 36M82 46L98 50M4 80H38M21 80V112M21 96H34M9 95V112M2 112H40M56 80H90M73 80V112M73 96H86',
        3.4,
        0.45,
      ),
      { left: -10, top: 0, width: 112, height: 118 },
    ),
  glad: () => bubble(patch('#d0402f', 'M0 9C-18-4-12-18-4-16C-1-15 0-12 0-10C0-12 1-15 4-16C12-18 18-4 0 9z')),
  lost: () => bubble(at(0, -4, {}, patch('#5d554a', oval(-12, 0, 3.6) + oval(0, 0, 3.6) + oval(12, 0, 3.6)))),
  arrowhead: () => document(22, 22, wash('M11 0l11 22l-11-6l-11 6z', color.cinnabar)),
  right: () => seal(color.jadeDeep, 'M14 25l7 7l13-15'),
  wrong: () => seal(color.cinnabar, 'M16 16l16 16M32 16l-16 16'),
});
