import type { ESystemNoticeType } from '#enums';
import type { Player } from '../frame/Player';
import { record } from '../owned/record';

export interface Notice {
  readonly type: ESystemNoticeType;
  /** Of the player whom it is about. */
  readonly name: string;
  readonly param: number | string;
}

/** Tells the player's realm of a feat. Whoever carries notices hears it in `onAnnounce`. */
export function announce(type: ESystemNoticeType, player: Player, param: Notice['param'] = 0): void {
  const notice = { type, name: record(player).name, param };
  for (const feature of player.server.features) feature.onAnnounce?.(player, notice);
}
