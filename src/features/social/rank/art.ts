import { chances } from '#art/chance';
import { materials } from '#art/emboss';
import { small } from '#art/icons/badges';
import { pictures } from '#art/lazy';
import { beams } from '#art/puppets/light';
import { valley } from '#art/scenes/backdrop';
import { distance } from '#art/scenes/distance';
import { hall } from '#art/scenes/halls';
import { isle } from '#art/scenes/isle';
import { cloud, pine } from '#art/scenes/life';
import { type MoodName, moods } from '#art/scenes/moods';
import { at, onBothSides, oval, plaque, rounded, turned, wash } from '#art/shapes';
import { css, document, linear, path, radial } from '#art/svg';
import { color, type Shades } from '#art/theme';
import type { Drawing } from '#engine';

const WIDTH = 720;
const HEIGHT = 1280;
export const CARD = { width: 584, height: 164 } as const;
const RING = 560;

const line = (d: string, stroke: number, width: number, more = ''): string =>
  path(d, `fill="none" stroke="${css(stroke)}" stroke-width="${width}" stroke-linecap="round" ${more}`);

/** Darkens a scene downwards, so that paper stands out from it. */
function dusk(top: number, tint: number): string {
  const stops = [0, 0.85, 1].map(opacity => [tint, opacity] as const);
  return `<defs>${linear('dusk', stops)}</defs>${path(`M0 ${top}H${WIDTH}V${HEIGHT}H0z`, 'fill="url(#dusk)"')}`;
}

function lantern(x: number, y: number, scale: number): string {
  const body =
    `<circle r="46" fill="url(#lit)"/>${line('M0-70V-20M0 20V40', color.gold, 2)}` +
    wash(oval(0, 0, 17, 20), color.cinnabar) +
    wash(oval(0, 0, 8, 19), color.goldLight, 0.7) +
    wash('M-9-23h18v5h-18zM-9 18h18v5h-18z', color.goldDeep);
  return at(x, y, scale, body);
}

const lamplight = radial('lit', [
  [color.goldLight, 0.6],
  [color.goldLight, 0],
]);

/** The wall on which the lists are posted, under its roof; it stands on (0, 0). */
function board(): string {
  const next = chances(7);
  const names = Array.from({ length: 19 }, (_, i) => `M${i * 22 - 198} -236v${Math.round(60 + next() * 90)}`);
  const roof = 'M-300-300C-250-302-205-320-180-366H180C205-320 250-302 300-300L284-280H-284z';
  const tiles = Array.from({ length: 17 }, (_, i) => `M${(i - 8) * 21} -362L${(i - 8) * 31} -286`);
  return (
    wash('M-240-284H240V-20H-240z', color.cinnabarDeep) +
    wash(plaque(-220, -258, 440, 214, 12), color.goldLight) +
    line(plaque(-213, -251, 426, 200, 10), color.gold, 2) +
    line(names.join(''), color.goldDeep, 7, 'stroke-dasharray="7 11" stroke-opacity=".3"') +
    onBothSides(wash('M236-284h22V0h-22z', color.cinnabar) + wash('M228-18h38V4h-38z', color.inkFaint)) +
    path(roof, `fill="${css(color.jadeDeep)}" stroke="${css(color.nightDeep)}" stroke-width="3"`) +
    line(tiles.join(''), color.jade, 2.5, 'stroke-opacity=".5"') +
    line('M-196-380q2 14 18 14H178q16 0 18-14', color.gold, 8) +
    onBothSides(lantern(282, -216, 0.9))
  );
}

function court(): Drawing {
  const ground = `<defs>${lamplight}${linear('court', moods.autumn.ground)}</defs>${path(`M0 640H${WIDTH}V${HEIGHT}H0z`, 'fill="url(#court)"')}`;
  const pines = onBothSides(pine(50, 660, 2.4, moods.dawn.pine), WIDTH);
  const scene = distance('autumn', WIDTH, HEIGHT, 560, 5) + ground + pines + at(WIDTH / 2, 650, 1, board());
  return document(WIDTH, HEIGHT, scene + dusk(820, color.cinnabarDeep));
}

function heights(): Drawing {
  const { spring } = moods;
  const foot = valley({ mood: 'spring', horizon: 620, seed: 12, shade: color.jadeDeep });
  const clouds = cloud(-50, 520, 1.6, spring.mist, spring.line) + cloud(780, 500, 1.7, spring.mist, spring.line, true);
  return document(
    WIDTH,
    HEIGHT,
    distance('spring', WIDTH, HEIGHT, 760, 12) + clouds + dusk(560, color.jadeDeep) + foot,
  );
}

function nightHall(): Drawing {
  const { night } = moods;
  const palace =
    isle({ x: WIDTH / 2, y: 400, scale: 2.5 }, night) +
    at(WIDTH / 2, 404, 1.55, hall({ storeys: 2, width: 230, roof: '#8a5a1c' })) +
    onBothSides(at(150, 404, 0.9, hall({ storeys: 1, width: 120 })) + lantern(64, 250, 0.8), WIDTH);
  const sky = distance('night', WIDTH, HEIGHT, 700, 4);
  return document(WIDTH, HEIGHT, `<defs>${lamplight}</defs>${sky}${palace}${dusk(560, color.nightDeep)}`);
}

const starryNight = (): Drawing =>
  document(
    WIDTH,
    HEIGHT,
    distance('night', WIDTH, HEIGHT, 900, 9) + wash(`M0 0H${WIDTH}V${HEIGHT}H0z`, color.nightDeep, 0.5),
  );

const podiumShades: readonly Shades[] = [materials.gold, materials.silver, materials.wood];

/** A round stand whose top lies 22 below the upper edge; the first one is the highest. */
function stand(place: number): Drawing {
  const { light, base, deep } = podiumShades[place - 1];
  const height = 160 - 18 * place;
  const wall = `M8 22V${height - 18}a84 16 0 0 0 168 0V22z`;
  return document(
    184,
    height,
    `<defs>${linear('wall', [color.nightDeep, 0x3a5560, color.nightDeep], 'x2="1" y2="0"')}${linear('top', [base, light])}</defs>` +
      path(wall, `fill="url(#wall)" stroke="${css(deep)}" stroke-width="2"`) +
      line(`M9 ${height - 22}a83 16 0 0 0 166 0`, base, 4) +
      wash(oval(92, 26, 90, 19), deep) +
      path(oval(92, 20, 90, 18), `fill="url(#top)" stroke="${css(deep)}" stroke-width="1.5"`) +
      line(oval(92, 20, 72, 12), deep, 1.2, 'stroke-opacity=".5"'),
  );
}

/** A silk banner on its rod. */
function banner(): Drawing {
  const silk = 'M12 10H176V196L94 216 12 196z';
  return document(
    188,
    220,
    `<defs>${linear('silk', [0x9c3526, color.cinnabarDeep, 0x4a140e])}</defs>${path(silk, 'fill="url(#silk)"')}` +
      line('M18 16V191L94 209 170 191V16', color.gold, 2) +
      line('M5 9H183', color.goldDeep, 9) +
      line('M5 8H183', color.goldLight, 3),
  );
}

/** Eight trigrams between two circles, round a star that points to the boxes. */
function ring(): Drawing {
  const middle = RING / 2;
  const trigram = (number: number) =>
    [0, 1, 2].map(i => ((number >> i) & 1 ? `M-24 ${-238 - 9 * i}h48` : `M-24 ${-238 - 9 * i}h18m12 0h18`)).join('');
  const trigrams = Array.from({ length: 8 }, (_, i) => turned(0, 0, 45 * i, line(trigram(i), color.goldLight, 4)));
  const star = [0, 60].map(angle => turned(0, 0, angle, line('M0-222L192 111H-192z', color.gold, 1.5)));
  const circles = [272, 224, 112, 104].map(radius => oval(0, 0, radius)).join('');
  const glow = radial('glow', [
    [color.goldLight, 0.45],
    [color.azure, 0.2],
    [color.azure, 0.08],
  ]);
  const figure = `<circle r="272" fill="url(#glow)"/>${line(circles, color.gold, 2.5)}${star.join('')}${trigrams.join('')}`;
  return document(RING, RING, `<defs>${glow}</defs>${at(middle, middle, 1, `<g opacity=".75">${figure}</g>`)}`);
}

/** Neighbours differ at a glance. */
const CARD_MOODS: readonly MoodName[] = ['fire', 'spirit', 'spring', 'autumn', 'night', 'dawn', 'snow'];

/** Each list on a page has a landscape of its own, which fades into silk where the leader is named. */
function card(place: number): Drawing {
  const { width, height } = CARD;
  const mood = CARD_MOODS[place % CARD_MOODS.length];
  const outline = rounded(2, 2, width - 4, height - 4, 14);
  const veil = [0.3, 0.4, 0.88, 0.92].map(opacity => [color.nightDeep, opacity] as const);
  return document(
    width,
    height,
    `<defs><clipPath id="card">${path(outline, '')}</clipPath>${linear('veil', veil, 'x2="1" y2="0"')}</defs>` +
      `<g clip-path="url(#card)">${at(0, -20, 0.6, distance(mood, 980, 340, 280, place + 1))}${path(outline, 'fill="url(#veil)"')}</g>` +
      line(outline, color.gold, 3),
  );
}

/** Points upwards, and fades. */
function ray(): Drawing {
  const fading = [0, 0.8].map(opacity => [color.goldLight, opacity] as const);
  return document(40, 180, `<defs>${linear('ray', fading)}</defs>${path('M16 0h8L40 180H0z', 'fill="url(#ray)"')}`);
}

export const art = pictures('ui/xianyuanbang', {
  court,
  heights,
  nightHall,
  starryNight,
  stand,
  banner,
  ring,
  ray,
  card,
  halo: () => beams(materials.gold),
  closedBox: () => small('chest', materials.gold, 100),
  openBox: () => small('openChest', materials.gold, 100),
  heart: () => small('heart', materials.cinnabar, 28),
});
