export type { Easing } from './easing';
export { stopTweens, type Tween, tween } from './Tween';
export type { Tweens } from './Tweens';
