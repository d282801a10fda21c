import { isInSight } from '#ui/guide/leading/sight';
import { RedPointComponent } from '#ui/kit/RedPointComponent';
import { find } from './hands';

export { isRed } from '#ui/kit/RedPointComponent';

const dotsOn = (name: string) =>
  find(name)
    .getComponentsInChildren(RedPointComponent)
    .filter(dot => dot.redPointIcon.activeInHierarchy);

/** Whether a red dot shows on a node, such as a button or a tab. */
export const hasDot = (name: string): boolean => dotsOn(name).length > 0;

/** Whether a red dot on a node is in sight without scrolling, such as in a list. */
export const seesDot = (name: string): boolean => dotsOn(name).some(dot => isInSight(dot.redPointIcon));
