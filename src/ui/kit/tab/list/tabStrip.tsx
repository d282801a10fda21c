import { prefab, Scroll, ScrollView } from '#engine';

export const TAB_GAP = 4;

/** The scroll view around the tabs, for layouts that bring none: as long as the tab list. */
export const tabRow = prefab(ScrollView, () => (
  <Scroll name="ScrollView" horizontal={true} vertical={false} gap={TAB_GAP} left={0} right={0} top={0} />
));

export const tabColumn = prefab(ScrollView, () => (
  <Scroll name="ScrollView" gap={TAB_GAP} left={0} top={0} bottom={0} />
));
