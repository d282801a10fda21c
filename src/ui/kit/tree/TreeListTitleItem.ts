import { TreeListCell } from './TreeListCell';

/** Base of the titles of a `TreeList`: `updateView` gets the section's `title`. */
export abstract class TreeListTitleItem<Title = unknown, Parent = unknown> extends TreeListCell<Title, Parent> {}
