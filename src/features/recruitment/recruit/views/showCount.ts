import type { ProgressBarComp } from '#ui/kit/widgets';

/** Writes "30/20" on a bar whose text is its own; the bar itself stops at full. */
export function showCount(bar: ProgressBarComp, count: number, need: number): void {
  bar.labelMax = need;
  bar.labelNow = count;
  bar.progress = Math.min(count / need, 1) * 100;
}
