export * from './attrMap';
export * from './DestinyGridInfo';
export * from './GodWareInfo';
export * from './RecommendBattleInfo';
export * from './RoleEquipInfo';
export * from './RoleInfo';
export * from './RoleWeaponInfo';
export { createIRoleInfo } from './roleRecord';
export * from './SpiritBodyInfo';
