import { campLook } from '#art/camps';
import { emboss, materials } from '#art/emboss';
import type { GlyphName } from '#art/glyphs';
import { distance } from '#art/scenes/distance';
import { type Hall, hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { cloud, pine } from '#art/scenes/life';
import { mist } from '#art/scenes/mist';
import { type Mood, type MoodName, moods } from '#art/scenes/moods';
import { at } from '#art/shapes';
import { css, document, linear, mix, path, radial } from '#art/svg';
import { color } from '#art/theme';
import type { Drawing } from '#engine';
import { ECampType } from '#enums';
import { lotusLamp } from './lotusLamp';

const WIDTH = 720;
const HEIGHT = 1280;
const MIDDLE = WIDTH / 2;
/** The middle of the terrace, from the top. */
const GROUND = 700;

/** Where the terrace lies from the middle of the screen. */
export const TERRACE_Y = HEIGHT / 2 - GROUND;

const place = (x: number, y: number, scale: number, glyph: GlyphName, id: string) =>
  at(x - 50 * scale, y - 50 * scale, scale, emboss(glyph, materials.gold, id, 5));

const glow = (x: number, y: number, radius: number) => `<circle cx="${x}" cy="${y}" r="${radius}" fill="url(#glow)"/>`;

/** The nine lamps of the road, in an arch over the terrace. */
function nineLamps(): string {
  const ring = `cx="${MIDDLE}" cy="540" fill="none" stroke="${css(color.goldLight)}"`;
  const lamps = Array.from({ length: 9 }, (_, index) => {
    const angle = (Math.PI * (index + 0.5)) / 9;
    const [x, y] = [MIDDLE - 212 * Math.cos(angle), 540 - 212 * Math.sin(angle)].map(Math.round);
    return glow(x, y, 50) + at(x - 27, y - 24, 0.54, lotusLamp);
  });
  return (
    `${glow(MIDDLE, 560, 290)}<circle ${ring} r="212" stroke-width="3" opacity=".7"/>` +
    `<circle ${ring} r="176" stroke-width="7" stroke-dasharray="3 14" opacity=".5"/>${lamps.join('')}`
  );
}

/** A camp's hall between two banners with its sign. */
function seat(camp: ECampType, building: Hall, sign: GlyphName): string {
  const look = campLook(camp);
  const banner = (x: number) =>
    path(`M${x} ${GROUND}V376m-42 14h84`, 'stroke="#3a2618" stroke-width="6" stroke-linecap="round"') +
    path(
      `M${x - 34} 392h68v150l-34-22-34 22z`,
      `fill="${css(look.base)}" stroke="${css(color.goldLight)}" stroke-width="3"`,
    ) +
    place(x, 446, 0.52, sign, `sign${x}`);
  const scale = building.storeys > 2 ? 2.1 : 2.7;
  return at(MIDDLE, GROUND - 26, scale, hall({ ...building, roof: css(look.deep) })) + banner(190) + banner(530);
}

/** A pavilion under pines, where friends meet. */
const pavilion = (): string =>
  at(MIDDLE, GROUND - 26, 3.4, hall({ storeys: 1, width: 110, roof: '#6d3b2e' })) +
  pine(170, GROUND - 10, 3.3, 0xc9737f) +
  `<g transform="matrix(-1 0 0 1 ${WIDTH} 0)">${pine(170, GROUND - 10, 2.8, 0x4f7a5a)}</g>`;

function terrace(mood: Mood): string {
  const stone = mix(mood.ground[0], color.paper, 0.4);
  const edge = css(mix(mood.ink[2], 0, 0.2));
  const disc = (y: number, rx: number, paint: string) =>
    `<ellipse cx="${MIDDLE}" cy="${y}" rx="${rx}" ry="${Math.round(rx * 0.21)}" ${paint}/>`;
  const inlay = `fill="none" stroke="${css(color.gold)}"`;
  return (
    disc(GROUND + 20, 262, `fill="${css(mix(stone, mood.ink[2], 0.55))}" stroke="${edge}" stroke-width="2"`) +
    disc(GROUND, 262, `fill="${css(stone)}" stroke="${edge}" stroke-width="2"`) +
    disc(GROUND, 236, `${inlay} stroke-width="3"`) +
    disc(GROUND, 196, `${inlay} stroke-width="7" stroke-dasharray="22 12" opacity=".7"`) +
    disc(GROUND, 140, `${inlay} stroke-width="2"`)
  );
}

/** A terrace on a floating rock. The foot of the picture is dark, for what is written on it. */
function scene(name: MoodName, seed: number, behind: string): Drawing {
  const mood = moods[name];
  const dusk = [0, 0.55, 0.88, 0.95].map(opacity => [color.nightDeep, opacity] as const);
  const lampLight = [0.6, 0.2, 0].map(opacity => [color.goldLight, opacity] as const);
  return document(
    WIDTH,
    HEIGHT,
    `<defs>${linear('dusk', dusk)}${radial('glow', lampLight)}</defs>${distance(name, WIDTH, HEIGHT, 720, seed)}` +
      isle({ x: MIDDLE, y: GROUND + 24, scale: 2.5, falls: true }, mood) +
      behind +
      terrace(mood) +
      mist(seed + 5, WIDTH, 900, 6, mood.mist, 0.45) +
      cloud(-110, 760, 1.3, mood.mist, mood.line) +
      cloud(830, 780, 1.4, mood.mist, mood.line, true) +
      path(`M0 780h${WIDTH}V${HEIGHT}H0z`, 'fill="url(#dusk)"'),
  );
}

const seats: { readonly [Camp in ECampType]?: readonly [MoodName, Hall, GlyphName] } = {
  [ECampType.WARRIOR]: ['fire', { storeys: 2, width: 130 }, 'crossedSwords'],
  [ECampType.ZEN]: ['autumn', { storeys: 3, width: 120 }, 'lotus'],
  [ECampType.TAOISM]: ['snow', { storeys: 2, width: 110 }, 'yinYang'],
  [ECampType.CONFUCIANIST]: ['spring', { storeys: 2, width: 150 }, 'openBook'],
};

export const normalScene = (): Drawing => scene('night', 4, nineLamps());

export const friendshipScene = (): Drawing => scene('dawn', 7, pavilion());

export function campScene(camp: ECampType): Drawing {
  const [mood, building, sign] = seats[camp] ?? ['spirit', { storeys: 3, width: 150 }, 'stars'];
  return scene(mood, camp + 10, seat(camp, building, sign));
}
