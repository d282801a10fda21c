import { ErrorCode, EChatType as Kind } from '#enums';
import { chatLimit } from '#features/social/chat/rules';
import { type Guild, guildOf, membersHere } from '#server/features/guild/hall/guilds';
import { clearedStage } from '#server/features/stage/progress';
import type { Player } from '#server/frame/Player';
import { peopleHere } from '#server/frame/peopleHere';
import { allow } from '#server/frame/Refusal';
import { guildState, type InRealm, realmState } from '#server/frame/state';
import { deliver, emptyLog, type Line, type Log, lineOf, type Words } from './lines';

/** A channel that many share. */
export interface Channel {
  readonly type: Kind;
  log(): Log;
  listeners(): Player[];
}

export const hasPassedLimit = (player: Player, type: Kind): boolean =>
  clearedStage(player) >= chatLimit(player.server.content, type);

export const realmChannel = (home: InRealm, type: Kind): Channel => ({
  type,
  log: () => realmState(`chat${type}`, emptyLog)(home),
  listeners: () => peopleHere(home),
});

/** Only those hear it who may speak in it: a newcomer has dots enough. */
export const crossChannel = ({ server }: InRealm): Channel => ({
  type: Kind.CHAT_CROSS,
  log: () => server.store.get('chat/cross', emptyLog),
  listeners: () => server.playersHere.filter(player => hasPassedLimit(player, Kind.CHAT_CROSS)),
});

const guildLog = guildState('chat', emptyLog);

export const guildChannel = (guild: Guild): Channel => ({
  type: Kind.CHAT_GUILD,
  log: () => guildLog(guild),
  listeners: () => membersHere(guild),
});

/** All that the player hears. */
export function channelsOf(player: Player): Channel[] {
  const guild = guildOf(player);
  return [
    ...[Kind.CHAT_WORLD, Kind.CHAT_RECURIT, Kind.CHAT_SYSTEM].map(type => realmChannel(player, type)),
    ...(hasPassedLimit(player, Kind.CHAT_CROSS) ? [crossChannel(player)] : []),
    ...(guild ? [guildChannel(guild)] : []),
  ];
}

/** Refuses one that the player does not hear. */
export function ownChannel(player: Player, type: Kind): Channel {
  const channel = channelsOf(player).find(one => one.type === type);
  allow(channel !== undefined, type === Kind.CHAT_GUILD ? ErrorCode.NOT_IN_GUILD : ErrorCode.ERROR_PARAMETER);
  return channel;
}

export function post(channel: Channel, speaker: Player, words: Words): void {
  deliver(lineOf(speaker, channel.type, words), channel.log(), channel.listeners());
}

/** Says something in a guild's channel, in a member's name. */
export const postToGuild = (guild: Guild, speaker: Player, content: string): void =>
  post(guildChannel(guild), speaker, { content });

export const publicLines = (player: Player): Line[] => channelsOf(player).flatMap(channel => channel.log().lines);
