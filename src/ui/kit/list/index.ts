export type { CellPrefab } from './CellNodes';
export * from './ChoiceItem';
export * from './isOnButtonInside';
export * from './ListView';
export * from './ListViewItem';
export * from './ListViewStyle';
export type { PullTips } from './PullDown';
export * from './withPause';
