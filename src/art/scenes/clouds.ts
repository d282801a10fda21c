import type { Drawing } from '#engine';
import { chances } from '../chance';
import { at } from '../shapes';
import { document } from '../svg';
import { distance } from './distance';
import { hall } from './halls';
import { isle } from './isle';
import { cloud, pine } from './life';
import { mist } from './mist';
import { type MoodName, moods } from './moods';
import { range } from './mountains';

/** Halls on floating rocks over a sea of clouds. */
export function cloudScene(name: MoodName, seed: number): Drawing {
  const [width, height] = [720, 1280];
  const mood = moods[name];
  const { ink, mist: fog, pine: needles, line } = mood;
  const next = chances(seed + 3);
  const near = { x: 196 + Math.round(next() * 24), y: 770 + Math.round(next() * 60) };
  const side = { x: 564, y: 930 + Math.round(next() * 40) };
  const far = { x: 420 + Math.round(next() * 120), y: 600 + Math.round(next() * 60) };
  return document(
    width,
    height,
    distance(name, width, height, 740, seed) +
      `<g${seed % 2 === 1 ? ` transform="matrix(-1 0 0 1 ${width} 0)"` : ''}>` +
      `<g opacity=".62">${isle({ ...far, scale: 0.5 }, mood)}${at(far.x - 8, far.y, 0.42, hall({ storeys: 1 + (seed % 2), width: 130 }))}${pine(far.x + 32, far.y + 1, 0.42, needles)}</g>` +
      cloud(-60, near.y + 70, 1.5, fog, line) +
      isle({ ...near, scale: 1.2, falls: true }, mood) +
      at(near.x - 4, near.y + 5, 1.3, hall({ storeys: 2 + (seed % 3 === 0 ? 1 : 0), width: 130 })) +
      pine(near.x + 92, near.y + 5, 0.95, needles) +
      cloud(560, side.y - 90, 0.9, fog, line, true) +
      isle({ ...side, scale: 1.25, isMirrored: true }, mood) +
      pine(side.x - 54, side.y + 4, 1.75, needles) +
      `${at(side.x + 52, side.y + 6, 0.85, hall({ storeys: 1, width: 110, roof: '#6d3b2e' }))}</g>` +
      mist(seed + 5, width, 1140, 9, fog, 0.6) +
      range({ seed: seed + 44, width, foot: 1330, height: 230, color: ink[2], mist: fog, ink: 0.9 }) +
      cloud(-90, 1120, 1.9, fog, line) +
      cloud(800, 1170, 2.1, fog, line, true) +
      cloud(180, 1210, 1.6, fog, line),
  );
}
