import { RedPointComponent } from '#ui/kit/RedPointComponent';
import { find } from './hands';

export { isRed } from '#ui/kit/RedPointComponent';

/** Whether a red dot shows on a node, such as a button or a tab. */
export const hasDot = (name: string): boolean =>
  find(name)
    .getComponentsInChildren(RedPointComponent)
    .some(dot => dot.redPointIcon.activeInHierarchy);
