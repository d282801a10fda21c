import type { AnyPrefab } from '#engine';
import { Tab } from '#ui/kit/tab/strip/Tab2';

/** A strip tab with the page that a `TabView` makes for it. */
export class TabPage extends Tab {
  prefab: AnyPrefab | undefined;
}
