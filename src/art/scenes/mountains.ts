import { chances } from '../chance';
import { linear, mix, path } from '../svg';

const round = Math.round;

export interface Range {
  readonly seed: number;
  readonly width: number;
  /** Where its feet stand, and how high its tallest peak is. */
  readonly foot: number;
  readonly height: number;
  readonly color: number;
  /** The colour of the mist that they sink into. */
  readonly mist: number;
  /** How much of the colour shows at the top, from 0 to 1. */
  readonly ink: number;
  /** Steep pillars instead of hills. */
  readonly steep?: boolean;
  /** How much of the golden thread along its edge shows; as much as of its colour where it is not given. */
  readonly thread?: number;
}

/** A peak from foot to foot; `lean` moves its top to one side. */
function peak(x: number, foot: number, half: number, height: number, lean: number): string {
  const place = (share: number, up: number) => `${round(x + half * share)} ${round(foot - height * up)}`;
  return (
    `M${place(-1.05, 0)}C${place(-0.86, 0.2)} ${place(-0.72, 0.46)} ${place(-0.58, 0.62)}C${place(-0.46, 0.78)} ${place(lean - 0.26, 1)} ${place(lean, 1)}` +
    `C${place(lean + 0.2, 1)} ${place(0.3, 0.84)} ${place(0.46, 0.7)}C${place(0.6, 0.58)} ${place(0.86, 0.3)} ${place(1.05, 0)}z`
  );
}

/** Mountains in mineral colours with a thread of gold, one in front of the other, that sink into the mist. */
export function range({ seed, width, foot, height, color, mist, ink, steep = false, thread = ink }: Range): string {
  const next = chances(seed);
  const id = `r${seed}`;
  const peaks: { high: number; drawing: string }[] = [];
  const step = steep ? 84 : 150;
  for (let x = -step / 2; x < width + step; x += step * (0.6 + next() * 0.8)) {
    const high = height * (0.34 + 0.66 * next());
    const half = (steep ? 0.17 * high + 36 : 0.5 * high + 70) * (0.85 + next() * 0.4);
    const lean = (next() - 0.5) * 0.4;
    const fold = (share: number, index: number) =>
      path(
        peak(x + half * 0.1 * index, foot, half * share, high * (0.98 - 0.13 * index) * (0.9 + next() * 0.08), lean),
        `fill="url(#${id}${index})"`,
      );
    peaks.push({
      high,
      drawing:
        path(peak(x, foot, half, high, lean), `fill="url(#${id}0)" stroke="url(#${id}e)" stroke-width="2"`) +
        fold(0.74, 1) +
        fold(0.46, 2),
    });
  }
  const tone = (shade: number, share: number) => mix(mist, shade, ink * share);
  const wash = (index: number, shade: number) =>
    linear(`${id}${index}`, [tone(shade, 1), tone(shade, 0.72), tone(shade, 0.3), [tone(shade, 0.05), 0]]);
  return (
    `<defs>${wash(0, color)}${wash(1, mix(color, 0xffffff, 0.16))}${wash(2, mix(color, 0xffffff, 0.34))}` +
    `${linear(`${id}e`, [
      [0xf1d9a0, thread],
      [0xf1d9a0, thread * 0.3],
      [0xf1d9a0, 0],
    ])}</defs>` +
    peaks
      .sort((one, other) => other.high - one.high)
      .map(({ drawing }) => drawing)
      .join('')
  );
}
