import { TabListComp } from '#ui/kit/tab';
import { WindowKit } from '#ui/kit/WindowKit';

/** Rows of tabs within each other. */
const DEEPEST = 3;

const tabLists = () =>
  WindowKit.instance.windows.flatMap(({ node, constructor: { name } }) =>
    node
      .getComponentsInChildren(TabListComp)
      .filter(list => list.node.activeInHierarchy)
      .map((list, place) => ({ name: `${name} ${place}`, list })),
  );

/** Which tab is selected in each row of the open windows. */
export const selectedTabs = (): ReadonlyMap<string, string> =>
  new Map(tabLists().map(({ name, list }) => [name, list.selectedKey]));

/** Turns to these tabs, as far as they are still there. */
export async function selectTabs(wanted: ReadonlyMap<string, string>, answer: () => Promise<void>): Promise<void> {
  for (let depth = 0; depth < DEEPEST; depth++) {
    const other = tabLists().find(({ name, list }) => {
      const key = wanted.get(name);
      return key !== undefined && key !== list.selectedKey && list.getTabComp(key)?.node.activeInHierarchy;
    });
    if (!other) return;
    other.list.selectedKey = wanted.get(other.name)!;
    await answer();
  }
}
