import { RobotRandomName } from '#core/text/RobotRandomName';

/** From this id on, most modes mean a robot. */
const FIRST_ROBOT = 2_000_000_000;

interface Named {
  readonly playerId: number;
  readonly name: string;
}

/** Whether this is a mode's stand-in for a player, named by a number. The realm's computer-run players are none. */
export const isRobot = (playerId: number, firstRobot = FIRST_ROBOT): boolean => playerId < 0 || playerId >= firstRobot;

export function shownName(player: Named | null | undefined, firstRobot?: number): string {
  if (!player) return '';
  return isRobot(player.playerId, firstRobot) ? RobotRandomName(Number(player.name)) : player.name;
}
