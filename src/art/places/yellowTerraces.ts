import { each, fade, puddle, ridge, shine } from '../grounds/parts';
import { eye } from '../ink/beast';
import { all, at, form, line, type Part, patch } from '../ink/marks';
import { css } from '../svg';
import { shades } from '../theme';

const bronze = shades(0xc8e8c0, 0x689a78, 0x28503f);
const wood = shades(0xd99a62, 0x8f5636, 0x4a2a22);

interface Storm {
  readonly sky: readonly number[];
  readonly earth: readonly [light: number, base: number, deep: number];
  readonly dust: number;
}

const storms = {
  usual: { sky: [0xa8583c, 0xe8944a, 0xffcc74, 0xffe8b0], earth: [0xffdc90, 0xdca44e, 0x9a6232], dust: 0xffe6ac },
  hard: { sky: [0x3a1224, 0x84283a, 0xd8583c, 0xffa858], earth: [0xf0a070, 0xb0583c, 0x642a30], dust: 0xffa070 },
} satisfies Record<string, Storm>;

const wheel = (x: number): Part =>
  all(
    form(wood, `M${x - 36} 300a36 36 0 1 0 72 0a36 36 0 1 0-72 0z`, { shade: 6, ink: 2.6 }),
    patch('#e8b070', `M${x - 25} 300a25 25 0 1 0 50 0a25 25 0 1 0-50 0z`),
    line('#4a2a22', `M${x} 270V330M${x - 30} 300H${x + 30}M${x - 21} 279L${x + 21} 321M${x + 21} 279L${x - 21} 321`, 4),
  );

/** Its figure always shows the way. For nine dynasties it has meant itself. */
const compassCart: Part = all(
  patch('#5a2c28', puddle(360, 338, 120), 0.5),
  line('#4a2a22', 'M430 288L520 306', 8),
  form(wood, 'M286 258H434V284H286z', { shade: 5, hem: 'M288 264H432', hemWidth: 5 }),
  wheel(310),
  wheel(410),
  form(bronze, 'M336 242H384V260H336z', { shade: 3 }),
  form(bronze, '328,244! 332,196 342,168 360,162 378,168 388,196 392,244!', {
    shade: 10,
    folds: 'M360 176V240M338 214H384',
  }),
  form(bronze, 'M336 142a24 25 0 1 0 48 0a24 25 0 1 0-48 0z', { shade: 7, ink: 2.6 }),
  form(bronze, '338,126! 344,108 376,108 382,126! 360,118', { shade: 3 }),
  eye(351, 142, 6),
  eye(370, 142, 6, { look: [0.2, 0.2] }),
  line('#28503f', 'M352 156Q360 152 368 156', 3),
  form(bronze, '384,176,14 416,196,13 402,218,12 374,210,9!', { shade: 2 }),
  line('#28503f', 'M374 208L362 202', 5),
  form(bronze, '334,176,13 312,200,12 318,222,11', { shade: 2 }),
);

/** Three terraces of yellow earth at sunset, in a dust storm. */
export const yellowTerraces = (name: keyof typeof storms): Part => {
  const { sky, earth, dust } = storms[name];
  const [light, base, deep] = earth;
  const terrace = (edge: number, foot: number): Part =>
    all(
      patch(css(deep), `M0 ${edge}H720V${foot}H0z`),
      line(css(base), `M0 ${edge + 24}H300M420 ${edge + 40}H720M60 ${edge + 56}H260M470 ${edge + 16}H640`, 7, 0.5),
      line(css(light), `M0 ${edge + 3}H720`, 7),
      patch(css(base), `M286 ${edge}H434L458 ${foot}H262z`),
      line(
        css(deep),
        each(5, step => `M${284 - step * 5} ${edge + 8 + step * 15}H${436 + step * 5}`),
        4,
        0.7,
      ),
      fade(`floor${edge}`, [light, base], `M0 ${foot}H720V${foot + 220}H0z`),
    );
  return all(
    fade('sky', sky, 'M0 0H720V330H0z'),
    shine('sun', 0xfff4c8, 360, 200, 300, 220, 1),
    patch('#fff6d4', 'M360 96a106 106 0 1 0 .1 0z', 0.85),
    ridge(sky[1], '-20,290! 70,270! 110,226! 210,226! 250,280! 470,284! 520,236! 630,236! 670,276! 740,284!', 0.5, 340),
    fade('top', [light, base], 'M0 312H720V470H0z'),
    patch(css(deep), '232,330! 262,254! 458,254! 488,330!'),
    line(css(light), 'M260 256H460', 6),
    // Aside: whoever is met on the terraces stands in the middle.
    at(350, 120, { scale: 0.6 }, compassCart),
    shine('haze', sky[3], 576, 250, 130, 100, 0.35),
    terrace(440, 520),
    terrace(730, 820),
    fade('foot', [base, deep, deep], 'M0 1030H720V1386H0z'),
    patch(css(dust), '-40,236 90,214 220,236 330,222 300,246 160,256 40,250', 0.6),
    patch(css(dust), '420,270 540,246 680,262 780,244 760,280 600,292 480,286', 0.55),
    patch(css(dust), '-60,600 120,560 330,590 560,556 780,590 560,630 300,640 90,620', 0.28),
    patch(css(dust), '-60,930 200,900 420,926 780,890 600,960 240,970', 0.25),
    line(css(dust), 'M20 180H160M520 150H690M60 380H210M500 400H660M120 690H300M420 1000H640', 4, 0.45),
  );
};
