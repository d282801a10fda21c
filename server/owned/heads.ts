import { PLAYER_ROLE } from '#content/ids';
import { inMilliseconds } from '#core/time/units';
import { EHeadFrameGainType } from '#enums';
import { UserService } from '#protocol/user';
import type { Player } from '../frame/Player';
import { playerState } from '../frame/state';

interface Icon {
  /** The role whose portrait it is. */
  readonly icon: number;
  readonly createTime: number;
}

export interface Frame {
  readonly id: number;
  readonly createTime: number;
  /** 0 lasts for ever. */
  readonly endTime: number;
}

/** Roles whose portraits a new player can choose besides the own one, which stands first. */
const FIRST_ROLES = 4;

export const icons = playerState('icons', ({ server }): Icon[] => {
  const roles = server.content.roleTpl.getAllRoleTpl().slice(0, FIRST_ROLES);
  return [PLAYER_ROLE, ...roles.map(role => role.id())].map(icon => ({ icon, createTime: server.now() }));
});

export const frames = playerState('frames', (player): Frame[] => {
  const rows = player.server.content.headTpl.getAllConfigs();
  return rows.filter(row => row.gainType() === EHeadFrameGainType.NONE).map(row => newFrame(player, row.id()));
});

export function newFrame({ server }: Player, id: number): Frame {
  const time = inMilliseconds(server.content.headTpl.getHeadTplDataById(id)?.time() ?? 0);
  const createTime = server.now();
  return { id, createTime, endTime: time === 0 ? 0 : createTime + time };
}

/** The frames that have not expired. */
export const ownFrames = (player: Player): Frame[] =>
  frames(player).filter(({ endTime }) => endTime === 0 || endTime > player.server.now());

export function gainIcon(player: Player, roleId: number): void {
  if (icons(player).some(({ icon }) => icon === roleId)) return;
  const icon = { icon: roleId, createTime: player.server.now() };
  icons(player).push(icon);
  player.service(UserService).UpdateIconsMsg({ infos: [icon] });
}
