import { all, at, cord, form, line, type Part, patch } from '#art/ink/marks';
import { gold, shades } from '#art/theme';
import { cloudlet, pine } from './parts';

const socket = shades(0x7a323a, 0x5a242f, 0x3a1524);
const shaft = shades(0xf0b078, 0x9c5a3c, 0x4c2428);
const steel = shades(0xffffff, 0xa4afc3, 0x46506e);
const edge = shades(0xffffff, 0xe6ebf2, 0xb4bfd2);
const tassel = shades(0xff8468, 0xd8392c, 0x7a1626);
const linen = shades(0xffffff, 0xf0e8dc, 0xc0b0b8);
const rock = shades(0xffc8a4, 0xad4c42, 0x52202e);

/** It broke when it was stuck into the mountain. Somebody has bandaged it. */
const halberd: Part = all(
  form(socket, 'M92 188L112 172H152L176 188L180 230H90z', { shade: 0 }),
  form(shaft, 'M116 136L121 116L126 130L131 112L135 128L138 120V226H116z', {
    shade: 0,
    on: patch('#2c1026', 'M129 100H142V230H129z', 0.4),
  }),
  at(
    136,
    126,
    { turn: 27, scale: 1.12 },
    form(shaft, 'M-9 6L-6-3L-2 8L2-2L6 7L8 0V-52H-9z', { shade: 0, on: patch('#2c1026', 'M1 10H10V-56H1z', 0.4) }),
    form(gold, 'M8-30H26V-21H8zM8-54H26V-45H8z', { shade: 0, ink: 2 }),
    form(steel, 'M20-92C50-80 60-54 56-32C54-12 40 4 20 12C32-2 36-16 35-34C34-56 30-76 20-92z', {
      shade: 0,
      on: patch('#ffffff', 'M30-92C66-70 66-10 18 16L38-10C46-32 44-62 30-92z', 0.8),
      ink: 2.6,
    }),
    form(edge, 'M-7-58L-14-76L0-114L14-76L7-58z', {
      shade: 0,
      on: patch('#5a6690', 'M0-116V-50H24V-116z', 0.6),
      ink: 2.6,
    }),
    line('#2a1f26', 'M0-104V-64', 1.4),
    form(gold, 'M-12-62H12V-51H-12z', { shade: 0, ink: 2 }),
    form(tassel, 'M-9-51C-26-44-30-28-26-14L-18-22L-14-10L-8-22L-4-36L9-51z', { shade: 0, ink: 2.2 }),
  ),
  form(linen, 'M108 124L144 110L150 124L146 138L112 146L106 136z', {
    shade: 0,
    folds: 'M108 133L148 119M109 140L148 128',
  }),
  form(
    linen,
    'M110 132C98 118 84 118 84 128C84 138 98 140 110 134zM110 134C100 140 92 148 88 160L98 156L102 164C104 152 108 144 114 138z',
    { shade: 0, ink: 2.2 },
  ),
);

const fangs: Part = all(
  form(rock, 'M20 230L28 212L24 198L44 180L48 164L66 152L78 134L90 148L94 166L106 180L108 196L122 212L126 230z', {
    shade: 0,
    on: all(
      patch('#521a34', 'M78 134L74 158L86 174L82 194L94 212L92 240H140V120z', 0.5),
      patch('#fff0d0', 'M28 212L44 180L54 186L44 210L48 236H12z', 0.45),
      patch('#fff8ec', 'M60 120H100L94 152L86 146L80 156L72 148L62 158z'),
    ),
    ink: 2.8,
  }),
  form(
    rock,
    'M126 230L132 216L148 204L150 186L166 178L170 162L190 144L200 150L204 164L220 174L224 190L242 202L242 214L258 230z',
    {
      shade: 0,
      on: all(
        patch('#521a34', 'M191 138L192 168L207 180L205 200L222 214L222 240H280V130z', 0.5),
        patch('#fff0d0', 'M148 204L166 178L173 186L163 206L166 222L156 236H128z', 0.35),
        patch('#fff8ec', 'M160 138H212V164L202 168L195 158L187 172L179 162L166 176z'),
        patch('#d8a8b0', 'M192 138L195 158L202 168L212 164V138z', 0.8),
      ),
      ink: 2.8,
    },
  ),
  cord('#ffe8b8', 'M52 234L80 216L56 198L78 182L68 170', 4.6),
);

/** Low fangs round one tall weapon. */
export const brokenHalberd: Part = at(
  5,
  11,
  { scale: 0.95 },
  halberd,
  fangs,
  at(230, 206, { scale: 0.72 }, pine),
  at(36, 226, { scale: 0.55 }, cloudlet),
  at(196, 227, { scale: 0.6, isMirrored: true }, cloudlet),
);
