export const LEVEL_UP = 'effect/shengji';
export const POWER_SWEEP = 'spine/ui/zhanlitisheng001';
export const BUTTON_GLOW = 'spine/ui/role/buttonGlow';
