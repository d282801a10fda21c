import type { Drawing, SkeletonAnimation, SkeletonData } from '#engine';
import type { Key } from '#engine/skeleton/SkeletonData';
import { pathPoints } from '#engine/sketch/pathPoints';
import { TILE, tileOutline, tileShades } from '../interface/tile';
import { css, document, mix, path, radial } from '../svg';
import { color } from '../theme';
import { only, pulse, spark } from './light';

const SIDE = 128;
const EDGE = (SIDE - TILE) / 2;
const LENGTH = 1.6;
const STEPS = 16;

/** Each colour with a quality whose tile it runs round. */
const colors = { white: 10, blue: 2, purple: 4, yellow: 6, red: 8 } as const;
type Color = keyof typeof colors;
const names = Object.keys(colors) as Color[];

function frame(name: Color, holdsFace: boolean): Drawing {
  const { light, base } = tileShades(colors[name]);
  const outline = tileOutline(colors[name], holdsFace);
  const line = (stroke: number, width: number, opacity: number) =>
    path(
      outline,
      `fill="none" stroke="${css(stroke)}" stroke-width="${width}" stroke-opacity="${opacity}" stroke-linejoin="round"`,
    );
  return document(
    SIDE,
    SIDE,
    `<g transform="translate(${EDGE} ${EDGE})">${line(base, 13, 0.4)}${line(mix(light, 0xffffff, 0.5), 4, 1)}</g>`,
  );
}

/** The way of a spark once round an outline. */
function round(outline: string): Record<'x' | 'y', readonly Key[]> {
  const ring = pathPoints(outline);
  const stops = Array.from({ length: STEPS + 1 }, (_, step) => ({
    time: (LENGTH * step) / STEPS,
    point: ring[Math.floor((step * ring.length) / STEPS) % ring.length],
  }));
  return {
    x: stops.map(({ time, point }) => [time, point.x - TILE / 2]),
    y: stops.map(({ time, point }) => [time, TILE / 2 - point.y]),
  };
}

/** The colour of a quality: two neighbours share one, from the tenth on all are white. */
const colorOf = (quality: number): Color =>
  names.find(name => tileShades(colors[name]) === tileShades(quality)) ?? 'white';

/** A line of light round a tile; its animations are named by colour or by quality. */
export function lightFrame(holdsFace = false): SkeletonData {
  const shine = (name: Color): SkeletonAnimation => {
    const { x, y } = round(tileOutline(colors[name], holdsFace));
    return {
      length: LENGTH,
      tracks: {
        ...only(name, names),
        [`${name}.opacity`]: pulse(LENGTH, 0.55, 1),
        'spark.x': x,
        'spark.y': y,
      },
    };
  };
  return {
    width: SIDE,
    height: SIDE,
    parts: [...names.map(name => ({ name, picture: frame(name, holdsFace) })), { name: 'spark', picture: spark }],
    animations: {
      '*': shine('yellow'),
      ...Object.fromEntries(names.flatMap(name => [name, `${name}2`].map(animation => [animation, shine(name)]))),
      ...Object.fromEntries(Array.from({ length: 21 }, (_, quality) => [`pinzhi_${quality}`, shine(colorOf(quality))])),
    },
  };
}

const SPARKS = 3;

/** Sparks circle round what can be claimed, whatever its tile. */
export function claimLight(): SkeletonData {
  const halo = document(
    SIDE,
    SIDE,
    `<defs>${radial('h', [...Array<readonly [number, number]>(5).fill([color.goldLight, 0]), [0xffe9a0, 0.95], [color.goldLight, 0]])}</defs>` +
      `<circle cx="64" cy="64" r="64" fill="url(#h)"/>`,
  );
  const circle = (index: number) => {
    const keys = (way: (angle: number) => number): readonly Key[] =>
      Array.from({ length: STEPS + 1 }, (_, step) => [
        (LENGTH * step) / STEPS,
        Math.round(56 * way(2 * Math.PI * (index / SPARKS - step / STEPS))),
      ]);
    return { [`spark${index}.x`]: keys(Math.cos), [`spark${index}.y`]: keys(Math.sin) };
  };
  const sparks = Array.from({ length: SPARKS }, (_, index) => index);
  return {
    width: SIDE,
    height: SIDE,
    parts: [{ name: 'halo', picture: halo }, ...sparks.map(index => ({ name: `spark${index}`, picture: spark }))],
    animations: {
      '*': {
        length: LENGTH,
        tracks: { 'halo.opacity': pulse(LENGTH, 0.4, 0.9), ...Object.assign({}, ...sparks.map(circle)) },
      },
    },
  };
}
