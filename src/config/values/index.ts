export * from './AttrInfo';
export * from './ItemIconParamsInfo';
export * from './RoleSkillInfo';
