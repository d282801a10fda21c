import { EWindowType } from '#enums';
import type { GuildBriefInfo } from '#protocol/guild';
import { WindowKit } from '#ui/kit/WindowKit';
import type { GuildSide } from '../GuildSide';

export function openGuildCard({ guildId, apply }: GuildBriefInfo, { league }: GuildSide, isList: boolean): void {
  WindowKit.instance.OpenWindow(EWindowType.ZONGMEN_APPLYJOIN, { guildId, league, isList, showApply: !apply });
}
