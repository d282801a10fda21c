import { all, at, cord, flat, form, line, type Part, patch } from '#art/ink/marks';
import { gold, shades } from '#art/theme';
import { cloudlet, pine } from './parts';

const wood = shades(0xf0c090, 0xac7450, 0x5c3832);
const rock = shades(0xf8f0dc, 0x8994a6, 0x343f60);
const cushion = shades(0xff9478, 0xcf3a30, 0x7a1c2c);
const lacquer = shades(0xf07c5c, 0xb03430, 0x5c1626);
const robe = shades(0x9fdcc4, 0x38806f, 0x1f4a4c);
const skin = shades(0xffe0bc, 0xf6caa2, 0xeeb488);
const sleeve = shades(0x9fdcc4, 0x6cae9a, 0x38806f);

/** Nobody has dared to find out whether the mountain still needs it. */
const crutch: Part = form(wood, 'M206 112L217 107L256 234H241z', {
  shade: 0,
  on: patch('#3a1f30', 'M214 108L260 234H249L208 112z', 0.35),
});

const spire: Part = all(
  form(
    rock,
    'M22 230L30 212L28 196L50 172L52 150L76 124L84 98L106 82L118 62L140 52L232 50L244 60L230 74L232 86L208 106L206 122L182 138L180 158L160 174L164 194L150 212L152 230z',
    {
      shade: 0,
      on: all(
        patch('#39406a', 'M182 50L170 76L180 98L150 124L154 150L130 172L136 196L122 216L124 240H200L250 100V50z', 0.5),
        patch('#232a50', 'M212 50L202 80L212 94L250 80V50z', 0.35),
        patch(
          '#fffdf4',
          'M110 46H250V64L230 70L218 62L208 78L194 66L180 82L168 68L152 86L138 72L120 88L100 96L84 100z',
        ),
        patch('#b4c4e0', 'M182 50L172 72L180 82L194 66L208 78L218 62L230 70L250 64V46z', 0.85),
        patch('#fff8e4', 'M30 212L50 172L60 180L48 206L54 236H14zM76 124L84 104L96 104L86 128L66 150L54 152z', 0.5),
      ),
      ink: 2.8,
    },
  ),
  cord('#fff3cc', 'M72 234L104 212L66 188L108 164L84 144L126 122L112 102L150 88', 5),
);

/** He let his rope down to measure the height, and is still up there. */
const surveyor: Part = all(
  at(
    26,
    8,
    { scale: 0.86 },
    form(lacquer, 'M148 54L151 10H158L159 34H184V54H177V43H158L156 54z', { shade: 0, ink: 2.6 }),
    form(robe, 'M157 38C155 24 161 18 170 18C180 18 184 26 184 36L204 38L206 54H196L193 46H164C159 46 157 44 157 38z', {
      shade: 0,
      ink: 2.6,
    }),
    form(skin, 'M158 12C157 26 182 28 183 12z', { shade: 0, ink: 2.2 }),
    line('#2a1f26', 'M173 17H177M165 17H169', 1.8),
    form(gold, 'M144 13C152 8 162-4 171-7C180-5 190 6 199 12C188 17 158 17 144 13z', { shade: 0, ink: 2.6 }),
  ),
  line('#2a1f26', 'M176 36L198 34L258 14', 5),
  line('#d89a58', 'M198 34L258 14', 2.4),
  form(sleeve, 'M162 33L184 31L185 40L164 43z', { shade: 0, ink: 2.2 }),
  cord('#f2c49c', 'M187 35L199 34', 4),
  line('#2a1f26', 'M258 14V118', 4),
  line('#fff3cc', 'M258 14V118', 2),
  form(flat(0xd8392c), 'M254 32H262V40H254zM254 54H262V62H254zM254 76H262V84H254zM254 98H262V106H254z', {
    shade: 0,
    ink: 1.4,
  }),
  form(gold, 'M251 118H265L262 134L258 142L254 134z', { shade: 0, ink: 2.2 }),
);

/** The mountain that leans. */
export const bentSpire: Part = all(
  crutch,
  spire,
  at(46, 176, { scale: 0.85, isMirrored: true }, pine),
  at(156, 178, { scale: 0.7 }, pine),
  form(
    cushion,
    'M190 114C187 104 196 99 209 97C223 94 232 95 234 103C236 111 229 116 214 118C202 120 193 121 190 114z',
    { shade: 0, folds: 'M203 100L206 118M221 97L223 114' },
  ),
  surveyor,
  at(120, 128, { scale: 0.5 }, cloudlet),
  at(168, 226, { scale: 0.62, isMirrored: true }, cloudlet),
  at(40, 226, { scale: 0.5 }, cloudlet),
);
