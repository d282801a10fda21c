import type { EHeadResType } from '#enums';
import { GeneralService } from '#protocol/general';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';

/** By kind. */
export const amounts = playerState('resources', (): { [type: number]: number } => ({}));

export const resourceAmount = (player: Player, type: EHeadResType): number => amounts(player)[type] ?? 0;

/** Sets an amount and tells the player. */
export function setResource(player: Player, type: EHeadResType, number: number): void {
  amounts(player)[type] = number;
  player.service(GeneralService).ResourceUpdateMsg({ infos: [{ type, number }] });
}

export function pushResources(player: Player): void {
  const infos = Object.entries(amounts(player)).map(([type, number]) => ({ type: Number(type), number }));
  player.service(GeneralService).ResourceUpdateMsg({ infos });
}
