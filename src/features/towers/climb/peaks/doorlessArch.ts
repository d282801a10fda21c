import { fade } from '#art/grounds/parts';
import { all, at, cord, flat, form, line, type Part, patch } from '#art/ink/marks';
import { oval } from '#art/shapes';
import { gold, shades } from '#art/theme';
import { cloudlet } from './parts';

const depth = shades(0xa4683a, 0x7f4c31, 0x5a3028);
const rock = shades(0xffe6ac, 0xc08745, 0x6a4030);
const moss = shades(0xb8d08a, 0x6f9658, 0x3c6244);
const spire = shades(0xfffdf0, 0xf0dcb0, 0xb08a60);
const robe = shades(0xffb060, 0xe0702c, 0x98381c);
const sleeve = shades(0xffb060, 0xf09046, 0xe0702c);
const skin = shades(0xffe2c4, 0xf0b890, 0xc07858);

const arch: Part = all(
  fade(
    'fade1',
    [
      [0xfffbe6, 0.95],
      [0xfff0c0, 0.6],
      [0xffe4a0, 0.9],
    ],
    'M88 232V150C88 90 196 90 196 150V232z',
  ),
  form(flat(0xf6dca4), 'M74 236L84 222H200L210 236z', { shade: 0, ink: 2 }),
  line('#8a5a3a', 'M80 229H204', 1.6),
  form(depth, 'M196 236V152C196 108 166 92 138 94C162 98 178 118 178 152V224H196z', { shade: 0, ink: 2 }),
  form(
    rock,
    'M20 230L22 210L18 196L32 174L30 152L48 136L52 112L74 98L84 74L108 66L120 50L160 48L174 62L196 68L206 90L226 102L230 126L248 142L246 164L262 184L258 204L262 230H196V152C196 78 88 78 88 152V230z',
    {
      shade: 0,
      on: all(
        patch('#5c2442', 'M166 46L176 78L198 92L200 116L222 134L218 160L236 182L230 206L240 240H290V40z', 0.42),
        patch(
          '#fffbe4',
          'M14 236L22 210L18 196L32 174L30 152L48 136L52 112L74 98L84 74L108 66L120 50L124 64L98 82L92 104L68 120L66 142L48 160L50 182L36 204L40 236z',
          0.6,
        ),
        patch('#7a4430', 'M88 236V152C88 78 196 78 196 152V236H208V150C206 64 76 64 76 150V236z', 0.35),
      ),
      folds: 'M200 116L190 110M218 160L208 156M66 142L74 146M230 206L220 202',
      ink: 2.8,
    },
  ),
  form(
    moss,
    'M98 62C104 48 124 38 146 38C166 38 186 46 192 60C184 66 178 58 170 62C160 70 152 58 142 64C130 70 122 60 114 66C106 70 100 68 98 62z',
    { shade: 0, ink: 2.2 },
  ),
  form(spire, 'M128 44H164L160 36C164 22 156 16 150 14L148 2L144 2L142 14C136 16 128 22 132 36z', {
    shade: 0,
    on: patch('#7a4a5a', 'M148 0H168V46H150z', 0.35),
    ink: 2.2,
  }),
  line('#2a1f26', 'M132 36H160', 2),
);

/** There is no door, but a knocker. */
const knocker: Part = all(
  line('#2a1f26', 'M142 98V130', 3.6),
  line('#d8392c', 'M142 98V130', 1.8),
  cord('#dfa944', oval(142, 158, 13, 14), 4),
  form(
    gold,
    'M126 134C124 126 130 124 132 126C138 120 146 120 152 126C154 124 160 126 158 134C160 146 152 152 142 152C132 152 124 146 126 134z',
    { shade: 0, ink: 2.2 },
  ),
  line('#2a1f26', 'M134 131L139 134M150 131L145 134', 2.2),
  patch('#2a1f26', oval(137, 137, 1.8, 2.2)),
  patch('#2a1f26', oval(147, 137, 1.8, 2.2)),
  line('#2a1f26', 'M137 146C139 143 145 143 147 146', 2),
);

/** He knocks all the same. */
const monk: Part = all(
  form(robe, 'M96 224C96 204 98 190 106 186C116 182 124 188 126 200L128 224z', {
    shade: 0,
    on: all(
      patch('#6a1a30', 'M112 180C118 200 116 214 112 230H134V180z', 0.35),
      patch('#8a2a24', 'M98 196L126 210V216L98 202z'),
    ),
  }),
  form(sleeve, 'M112 196C118 190 124 182 128 172L134 174C132 186 126 198 118 204z', { shade: 0, ink: 2.2 }),
  form(flat(0xf6c8a0), oval(132, 171, 4, 4), { shade: 0, ink: 1.8 }),
  form(skin, 'M98 174C96 162 104 156 112 156C122 156 126 164 124 174C122 184 100 186 98 174z', { shade: 0 }),
  line('#2a1f26', 'M114 171H118M108 178H116', 1.8),
  line('#8a4a3a', 'M104 162H105M109 160H110M106 166H107', 2),
);

/** One sees right through the mountain. */
export const doorlessArch: Part = all(
  arch,
  knocker,
  monk,
  at(40, 224, { scale: 0.6 }, cloudlet),
  at(236, 226, { scale: 0.55, isMirrored: true }, cloudlet),
);
