import type { BattleWindow } from '../scene/BattleWindow';
import type { BattleRoleItem } from './BattleRoleItem';

/** Seconds for which all stand still, and how near one looks meanwhile. */
const [SECONDS, SCALE] = [0.5, 1.12];

/** When a boss has fallen as his side's last, everybody else holds his breath. Gives the seconds until they go on. */
export function holdBreath({ battleRolePanel: panel, field }: BattleWindow, struck: readonly BattleRoleItem[]): number {
  const boss = struck.find(({ isGone, roleInfo }) => isGone && roleInfo.isBoss);
  if (!boss || panel.getRoleItemList(boss.roleInfo.teamType).some(({ isGone }) => !isGone)) return 0;
  for (const item of [...panel.getRoleItemList(), ...panel.getAllCreateRoleItemList()])
    if (!item.isGone) item.figure.hold(SECONDS);
  field.glance(boss.battlePos, SCALE, SECONDS);
  return SECONDS;
}
