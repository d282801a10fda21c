import { engine } from '#engine';
import { RedPointComponent } from '#ui/kit/RedPointComponent';

/** Names the visible red dots that are out of date: their state has changed, but nobody has announced their keys. */
export function staleDots(): string[] {
  const dots = engine.stage.root.getComponentsInChildren(RedPointComponent);
  return dots.flatMap(dot => {
    if (!dot.node.activeInHierarchy || dot.typeList.length === 0) return [];
    const wasShown = dot.redPointIcon.active;
    return dot.isShow === wasShown ? [] : `the dot of ${dot.typeList} was ${wasShown ? 'still' : 'not yet'} there`;
  });
}
