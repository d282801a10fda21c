export * from './AttrInfo';
export * from './ItemIconOptions';
export * from './ItemIconParamsInfo';
export * from './RoleSkillInfo';
