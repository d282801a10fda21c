/** Asset paths by template: `PathConfig.Sound_Effect.setValues(name)`. */
export const PathConfig = {
  Sound_Effect: 'sound/effect/{0}',
  Sound_BGM: 'sound/music/{0}',
} as const;
