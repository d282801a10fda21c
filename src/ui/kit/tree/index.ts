export * from './TreeList';
export * from './TreeListContentItem';
export * from './TreeListItem';
export * from './TreeListTitleItem';
export { ETreeItemType, type TreeItemInfo, type TreeSection } from './treeUnits';
