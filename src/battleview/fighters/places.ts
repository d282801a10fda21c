import { BattleConfig } from '#battle/sim/BattleConfig';
import type { Size, Vec2 } from '#engine';
import { EffectPosType } from '../display/BattleStepDisplayEnum';

const { BattleRoleSize: size, BattleRoleGap: gap, BattleRoleOffset: offset, RoleScale } = BattleConfig;
const COLUMN = size.width * RoleScale + gap.x;
const ROW = size.height * RoleScale + gap.y;
export const ROWS = 3;
/** On a wider screen the sides stay within the reach of their effects. */
const WIDEST = 720;

export const plus = (a: Vec2, b: Vec2): Vec2 => ({ x: a.x + b.x, y: a.y + b.y });

/** The own side stands on the left. */
const sideOf = (isSelf: boolean) => (isSelf ? -1 : 1);

/** `column` counts from the front; it may lie between two. */
const columnX = (column: number, isSelf: boolean, screenWidth: number): number =>
  ((Math.min(screenWidth, WIDEST) - size.width) / 2 - offset.x - (2 - column) * COLUMN) * sideOf(isSelf);

/** Where the feet of a side's fighter stand. */
export const battlePosOf = (index: number, isSelf: boolean, screenWidth: number): Vec2 => ({
  x: columnX(Math.floor(index / ROWS), isSelf, screenWidth),
  y: offset.y - ((index % ROWS) - 1) * ROW,
});

export const teamCentreOf = (isSelf: boolean, screenWidth: number): Vec2 => ({
  x: columnX(0.5, isSelf, screenWidth),
  y: offset.y,
});

/** Beyond the edge of the screen, from where it runs in. */
export const startPosOf = ({ x, y }: Vec2, isSelf: boolean, screenWidth: number): Vec2 => ({
  x: x + (sideOf(isSelf) * (screenWidth + size.width)) / 2,
  y,
});

/** An anchor as the own side sees it. */
export function anchorOf(posType: EffectPosType, { width, height }: Size): Vec2 {
  const [own, enemy] = [teamCentreOf(true, width), teamCentreOf(false, width)];
  const top = BattleConfig.BattleRoleLayerHeight;
  const anchors: { readonly [Type in EffectPosType]?: Vec2 } = {
    [EffectPosType.ORIGIN_CENTER]: own,
    [EffectPosType.TARGET_CENTER]: enemy,
    [EffectPosType.CENTER_TOP]: { x: 0, y: top },
    [EffectPosType.ORIGIN_CENTER_TOP]: { x: own.x, y: top },
    [EffectPosType.TARGET_CENTER_TOP]: { x: enemy.x, y: top },
    [EffectPosType.LEFT_TOP]: { x: -width / 2, y: height / 2 },
    [EffectPosType.LEFT_BOTTOM]: { x: -width / 2, y: -height / 2 },
    [EffectPosType.RIGHT_TOP]: { x: width / 2, y: height / 2 },
    [EffectPosType.RIGHT_BOTTOM]: { x: width / 2, y: -height / 2 },
  };
  return anchors[posType] ?? { x: 0, y: 0 };
}

/** The size of effects and numbers on several fighters at once. On many they are smaller, so that they stay apart. */
export const sizeAmong = (count: number): number => (count >= 4 ? 0.8 : 1);

/** What is drawn above what. Fighters lie within 500 of their level, the lower on the screen the further in front. */
export const Depth = {
  bottomEffects: -1000,
  standing: 0,
  dimming: 1000,
  liftedBottomEffects: 1001,
  liftedBehind: 2000,
  liftedInFront: 3000,
  topEffects: 4000,
} as const;
