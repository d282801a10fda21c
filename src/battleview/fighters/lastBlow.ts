import type { BattleWindow } from '../scene/BattleWindow';
import type { BattleRoleItem } from './BattleRoleItem';

/** Seconds for which all stand still, and how near one looks meanwhile. */
const USUAL = { seconds: 0.3, scale: 1.08 };
const BOSS = { seconds: 0.5, scale: 1.12 };

/** When a side's last has fallen, everybody else holds his breath. Gives the seconds until they go on. */
export function holdBreath({ battleRolePanel: panel, field }: BattleWindow, struck: readonly BattleRoleItem[]): number {
  const [fallen] = struck.filter(({ isGone }) => isGone).sort((a, b) => b.roleInfo.lifebarNum - a.roleInfo.lifebarNum);
  if (!fallen || panel.getRoleItemList(fallen.roleInfo.teamType).some(({ isGone }) => !isGone)) return 0;
  const { seconds, scale } = fallen.roleInfo.isBoss ? BOSS : USUAL;
  for (const item of [...panel.getRoleItemList(), ...panel.getAllCreateRoleItemList()])
    if (!item.isGone) item.figure.hold(seconds);
  field.glance(fallen.battlePos, scale, seconds);
  return seconds;
}
