import { dal } from '#core/dal';
import { RedPointComponent } from '#ui/kit/RedPointComponent';
import { find } from './hands';

/** Whether a red dot shows on a node, such as a button or a tab. */
export const hasDot = (name: string): boolean =>
  find(name)
    .getComponentsInChildren(RedPointComponent)
    .some(dot => dot.redPointIcon.activeInHierarchy);

/** Whether a key's checker says red, wherever its dot may stand. */
export function isRed(key: string): boolean {
  let isRed = false;
  dal.redPoint.checkRedPoint(key.split('-'), () => (isRed = true));
  return isRed;
}
