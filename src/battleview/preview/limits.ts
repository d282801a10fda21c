import { clamp } from '#engine';

const HIGHEST_WEAPON_LEVEL = 40;
const HIGHEST_ANGER = 200;

export function numberIn(text: string): number {
  const value = Number(text);
  return Number.isFinite(value) ? value : 0;
}

const whole =
  (lowest: number, highest = Number.MAX_SAFE_INTEGER) =>
  (text: string) =>
    clamp(Math.floor(numberIn(text)), lowest, highest);

/** Turns a designer's text into an allowed value, for each setting. */
export const limits = {
  id: whole(0),
  roleLevel: whole(1),
  weaponId: whole(0),
  weaponLevel: whole(0, HIGHEST_WEAPON_LEVEL),
  angerNum: whole(0, HIGHEST_ANGER),
  nowHp: whole(0),
  scale: (text: string) => numberIn(text) || 1,
  speedRate: (text: string) => (numberIn(text) > 0 ? numberIn(text) : 1),
};
