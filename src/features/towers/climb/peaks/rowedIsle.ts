import { all, at, cord, flat, form, line, type Part, patch } from '#art/ink/marks';
import { shades } from '#art/theme';
import { cloudlet } from './parts';

const post = shades(0xe0b080, 0xa06a48, 0x5c3832);
const root = shades(0xa8c4d8, 0x54789c, 0x283c64);
const rock = shades(0xeefaff, 0x78a6c6, 0x2c5080);
const grass = shades(0xd8f0c0, 0x84bc98, 0x3f7f80);
const water = shades(0xffffff, 0xd8f2ff, 0x9fd4f0);
const oar = shades(0xe8b880, 0xc49164, 0xa06a48);
const robe = shades(0xfffdf6, 0xd8dcec, 0x8c98c0);
const collar = shades(0xfffdf6, 0xececf1, 0xd8dcec);
const skin = shades(0xffe2c4, 0xf8cdaa, 0xf0b890);

/** So that it is still there tomorrow. */
const mooring: Part = all(
  cord('#f0d49a', 'M150 182C172 206 206 208 236 204', 3),
  form(post, 'M230 194H246V234H230z', { shade: 0 }),
  form(flat(0xf0d49a), 'M227 200H249V208H227z', { shade: 0, ink: 2 }),
);

const isle: Part = all(
  form(root, 'M46 126L66 142L74 160L96 158L112 180L130 176L146 200L160 178L176 174L188 152L212 148L234 126z', {
    shade: 0,
    on: patch('#1c1f50', 'M150 120L146 150L160 166L146 204H240V120z', 0.4),
    folds: 'M92 130L98 148M122 132L126 162M186 130L178 150',
    ink: 2.8,
  }),
  form(rock, 'M60 128C58 100 62 82 72 74C82 66 94 74 98 90L104 128z', {
    shade: 0,
    on: patch('#2b3a78', 'M84 66C80 90 92 100 88 130H110V66z', 0.4),
    ink: 2.6,
  }),
  form(rock, 'M176 128C174 96 178 72 192 64C206 62 214 78 216 98C220 110 220 120 218 128z', {
    shade: 0,
    on: patch('#2b3a78', 'M198 60C192 84 204 100 200 130H230V60z', 0.42),
    ink: 2.6,
  }),
  form(rock, 'M92 130C90 96 98 74 104 60C108 36 122 14 140 14C160 14 170 36 172 58C180 80 184 104 182 130z', {
    shade: 0,
    on: all(
      patch('#2b3a78', 'M146 10C136 40 156 56 146 82C158 100 150 116 156 134H200V10z', 0.42),
      patch(
        '#ffffff',
        'M92 130C90 96 98 74 104 60C108 36 122 14 136 14C120 30 118 50 116 66C106 84 104 108 106 130z',
        0.6,
      ),
    ),
    folds: 'M126 40C124 52 128 60 124 70M164 76C160 84 164 94 160 102',
    ink: 2.8,
  }),
  form(
    grass,
    'M108 46C112 24 124 10 140 10C158 10 168 24 171 46C164 52 160 42 152 46C146 52 140 40 132 48C124 54 116 44 108 46zM62 88C64 74 72 68 80 70C90 70 96 78 98 90C90 94 88 86 80 90C74 94 68 86 62 88zM178 84C180 68 188 60 196 61C206 62 212 74 215 88C208 92 204 84 196 87C190 92 184 82 178 84z',
    { shade: 0, ink: 2.2 },
  ),
  form(
    grass,
    'M36 126C40 116 60 116 84 118C120 112 170 112 204 118C226 116 242 118 244 126C238 136 224 132 214 138C200 146 190 134 176 140C160 148 146 136 132 142C116 148 104 136 90 142C74 146 62 134 52 136C42 136 36 132 36 126z',
    { shade: 0, ink: 2.6 },
  ),
  form(flat(0x1c2c50), 'M130 84C130 68 152 68 152 84z', { shade: 0, ink: 2.2 }),
  form(
    water,
    'M134 82C132 94 138 108 134 130L130 172L136 166L139 180L143 168L147 184L150 166L153 172L148 130C152 108 144 94 148 82z',
    { shade: 0, ink: 2 },
  ),
  line('#7fb4d8', 'M141 86V116M139 134V158', 1.6),
);

const rower: Part = all(
  cord('#c98a4c', 'M74 94L18 188', 4),
  form(oar, 'M26 164L38 172L20 206C14 208 8 204 10 198z', { shade: 0 }),
  form(robe, 'M40 124C38 108 40 96 50 94C60 92 66 98 66 110L68 124z', {
    shade: 0,
    on: patch('#37447a', 'M56 90C60 104 56 116 58 126H74V90z', 0.4),
  }),
  form(collar, 'M48 100C56 104 64 104 70 98L73 104C66 112 54 112 46 108z', { shade: 0, ink: 2 }),
  form(skin, 'M42 82C40 74 46 70 53 70C61 70 64 76 62 84C60 94 44 94 42 82z', { shade: 0, ink: 2.2 }),
  form(flat(0x2a1f26), 'M40 82C38 70 46 64 53 66C62 66 66 74 63 80C56 80 50 76 47 84L45 90z', { shade: 0, ink: 1.6 }),
  form(flat(0x2a1f26), 'M48 66C46 58 58 56 58 64z', { shade: 0, ink: 1.6 }),
  line('#8fc3ab', 'M46 64H61', 3.4),
  line('#2a1f26', 'M51 83V85M58 82V84', 2.4),
  line('#2a1f26', 'M53 89H57', 1.6),
);

/** An island in the air, and a Taoist who rows it. */
export const rowedIsle: Part = at(
  5,
  13,
  { scale: 0.95 },
  mooring,
  isle,
  rower,
  at(224, 142, { scale: 0.85, isMirrored: true }, cloudlet),
  at(96, 158, { scale: 0.7 }, cloudlet),
  at(186, 170, { scale: 0.55, isMirrored: true }, cloudlet),
);
