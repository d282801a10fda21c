import { at, oval, wash } from '../shapes';
import { path } from '../svg';
import { color } from '../theme';

/** A red paper lantern that hangs from (0, 0). */
const lantern =
  wash(oval(0, 28, 34), color.goldLight, 0.16) +
  path('M0 0v62', 'stroke="#c89b4b" stroke-width="2"') +
  path(oval(0, 28, 20, 17), 'fill="#d2452f" stroke="#5e1a12" stroke-width="1.5"') +
  wash(oval(0, 28, 10, 16), 0xffb066, 0.7) +
  wash('M-9 8h18v5h-18zM-9 43h18v5h-18zM-3 52h6l2 14h-10z', color.gold);

/** Lanterns on a line that sags between two heights, across a picture of this width. */
export function lanternLine(width: number, from: number, to: number, count: number, scale = 1): string {
  const sag = width / 7;
  const lanterns = Array.from({ length: count }, (_, index) => {
    const share = (index + 0.5) / count;
    const y = from + (to - from) * share + 2 * sag * share * (1 - share);
    return at(Math.round(width * share), Math.round(y), scale, lantern);
  });
  const line = `M0 ${from}Q${width / 2} ${(from + to) / 2 + sag} ${width} ${to}`;
  return path(line, 'fill="none" stroke="#3a241c" stroke-width="2"') + lanterns.join('');
}
