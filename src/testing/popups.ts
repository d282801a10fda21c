import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { isVisible, tap, text, touch } from './hands';
import { openWindows } from './openWindows';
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

/** Taps on every tenth look, one look in 0.1 s. */
const LOOKS_TO_READ = 10;
/** Looks after which the queues count as stuck. */
const MOST_LOOKS = 1000;
/** A popup that goes by itself, and must not be tapped away: touches go through it, to the tabs below. */
const GOES_BY_ITSELF = 'PowerChangeTips';

const popupsInSight = (): readonly string[] => [
  ...openWindows(),
  ...UIRoot.instance.tipsUILayer.children.map(({ name }) => name).filter(name => /(Window|Tips)$/.test(name)),
];

/**
 * Closes popups until the queues hold no more, or only those for after the next fight. Returns the names of all popups
 * in their order, each with what it covered.
 */
export async function closePopups(): Promise<readonly string[]> {
  const seen = new Set<string>();
  const isOver = () => dal.mq.empty() && dal.typeMQ.isAtRest && popupsInSight().length === 0;
  for (let looks = 1; !isOver(); looks++) {
    if (looks > MOST_LOOKS) throw new Error(`The queues stand still. Until now came ${[...seen]}`);
    await turn(0.1);
    const shown = popupsInSight();
    if (shown.length === 0) continue;
    seen.add(shown.join(' below '));
    if (looks % LOOKS_TO_READ > 0 || shown.includes(GOES_BY_ITSELF)) continue;
    if (isVisible('BtnClose')) tap('BtnClose');
    else touchBeside();
  }
  return [...seen];
}
