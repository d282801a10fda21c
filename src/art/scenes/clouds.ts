import type { Drawing } from '#engine';
import { terraces } from '../pieces';
import { document } from '../svg';
import { distance } from './distance';
import { at, hall } from './halls';
import { mist } from './ink';
import { pine } from './life';
import { type MoodName, moods } from './moods';
import { cliff, range } from './mountains';

/** Halls on rocks over a sea of clouds. */
export function cloudScene(mood: MoodName, seed: number): Drawing {
  const [width, height] = [720, 1280];
  const { ink, mist: fog, pine: needles } = moods[mood];
  const isMirrored = seed % 2 === 1;
  return document(
    width,
    height,
    distance(mood, width, height, 740, seed) +
      `<g${isMirrored ? ` transform="matrix(-1 0 0 1 ${width} 0)"` : ''}>${cliff(170, 800, 1.15)}${cliff(600, 900, 1.3, true)}` +
      at(170, 804, 1.25, hall({ storeys: isMirrored ? 2 : 3, width: 130 })) +
      pine(250, 806, 0.9, needles) +
      pine(560, 904, 1.7, needles) +
      `${at(660, 906, 0.8, hall({ storeys: 1, width: 110, roof: '#6d3b2e' }))}</g>` +
      mist(seed + 5, width, 1060, 9, fog, 0.6) +
      range({ seed: seed + 44, width, foot: 1330, height: 250, color: ink[2], ink: 0.9 }) +
      mist(seed + 9, width, 1240, 7, fog, 0.4),
  );
}

/** The wide picture of the player's cave dwelling: eight terraces over the clouds, left bare for their buildings. */
export function dwellingScene(): Drawing {
  const [width, height] = [1600, 1280];
  const rocks = [...terraces]
    .sort((one, other) => other.y - one.y)
    .map(({ x, y }, index) => {
      // The lower, the nearer.
      const near = 1.24 - y / 2400;
      const isMirrored = index % 2 === 0;
      return (
        `<g opacity="${(1.12 - y / 3000).toFixed(2)}">${cliff(x, height - y, near, isMirrored)}</g>` +
        pine(x + (isMirrored ? -92 : 92), height - y + 4, near * 0.8, moods.spring.pine) +
        (index % 3 === 2 ? mist(index + 20, width, height - y + 260, 7, 0xffffff, 0.5) : '')
      );
    });
  return document(
    width,
    height,
    distance('spring', width, height, 560, 6) + rocks.join('') + mist(31, width, 1180, 14, 0xffffff, 0.6),
  );
}
