export * from './BaseItem';
export { gainedEffect, shineOf } from './frames';
export * from './Icon';
export { type IconEntry, ItemIcon, itemIcon } from './ItemIcon';
export { ItemIconRoleEquipLayer } from './ItemIconRoleEquipLayer';
export { ItemIconRoleLayer } from './ItemIconRoleLayer';
export { ICON_SIZE } from './parts';
export * from './pictureOf';
export { iconOf, type Thing } from './records';
