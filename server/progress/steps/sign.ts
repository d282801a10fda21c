import { SystemFunctionIdDefine } from '#enums';
import { tickOffDay } from '#server/features/welfare/sign';
import type { Player } from '#server/frame/Player';
import { isOpen } from '#server/rules/opening';
import type { Step } from '../Progress';

const STAGES_A_DAY = 8;

/** Ticks off days before today; what they brought is spent. */
export function haveSigned(player: Player, days: number): void {
  for (let day = 0; day < days; day++) tickOffDay(player);
}

/** Has come on every day of the way so far. Today's sign-in waits. */
export const sign: Step = (player, { stage }) => {
  if (isOpen(player, SystemFunctionIdDefine.SIGNIN)) haveSigned(player, Math.floor(stage / STAGES_A_DAY));
};
