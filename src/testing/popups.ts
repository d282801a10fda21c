import { UIRoot } from '#core/UIRoot';
import { isVisible, tap, text, touch } from './hands';
import { turn } from './turn';
import { until } from './until';

/** All that can be read above the windows: toasts, and the tips and questions that lie with them. */
export const toasts = (): string => text(UIRoot.instance.tipsUILayer);

/** Touches a corner of the screen, where no popup reaches. */
export const touchBeside = (): void => touch(20, 20);

/** Lets a popup or floating tips come in, taps beside them and lets them go. */
export async function tapAway(): Promise<void> {
  await turn(1);
  touchBeside();
  await turn(1);
}

/** Waits for the popup of a reward, and taps it away. */
export async function closeGains(): Promise<void> {
  await until(() => isVisible('GainRewardWindow'));
  await until(() => !isVisible('GainRewardWindow'), touchBeside);
  await turn(1);
}

/** Waits for the result of the running fight, and taps it away. */
export async function tapResultAway(): Promise<void> {
  await until(() => isVisible('CloseTip'));
  await until(
    () => !isVisible('CloseTip'),
    () => tap('CloseTip'),
  );
  await turn(1);
}
