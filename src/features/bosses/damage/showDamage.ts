import { FormatCommonNum } from '#core/text/FormatCommonNum';
import type { ProgressBarComp } from '#ui/kit/widgets';

/** How far the damage is on its way to the next reward, on a bar whose text is its own. */
export function showDamage(bar: ProgressBarComp, damage: number, goal: number): void {
  bar.showShare(damage, goal);
  bar.barLabel!.text = `${FormatCommonNum(damage)}/${FormatCommonNum(goal)}`;
}
