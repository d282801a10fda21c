import { tabWidgets } from './TabWidgets';
import { testScrollView } from './TestScrollView';
import { testTabList } from './TestTabList';
import { testTreeList } from './TestTreeList';
import { testViewList } from './TestViewList';

/** Screens that no window of the game opens: they show the kit's lists and tabs with fixed data. */
export const samples = {
  TestViewList: testViewList,
  TestScrollView: testScrollView,
  TestTabList: testTabList,
  TestTreeList: testTreeList,
  TabWidgets: tabWidgets,
};
