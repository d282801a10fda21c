import { ErrorCode, SystemFunctionIdDefine } from '#enums';
import { charter, guildOf, ownGuild } from '#server/features/guild/hall/guilds';
import { whisper } from '#server/features/social/chat/conversations';
import { askForHelp, helpTimes, sendHelper, withdrawRequest } from '#server/features/social/chat/guildHelp';
import { befriend, whyNoFriends } from '#server/features/social/friend/bonds';
import { sendSuitor } from '#server/features/social/friend/neighbours';
import type { Player } from '#server/frame/Player';
import { computerRunPlayers } from '#server/people/computerRun';
import { Dice } from '#server/people/Dice';
import { isOpen } from '#server/rules/opening';
import { LATE_STAGE, type Step } from '../Progress';

const FRIENDS = 6;
const HELPS = 2;
const GREETINGS = ['道友，你落在茶摊的伞我收着了#21', '明日一起赶路？我带干粮，你带灯'];

function haveAsked(player: Player, dice: Dice): void {
  const guild = guildOf(player);
  const [award] = player.server.content.guildHelpAwardTpl.getList();
  if (!guild || charter(guild).members.length <= award.needHelpNum()) return;
  askForHelp(player, award.id());
  for (let count = 0; count < HELPS; count++) sendHelper(guild, player.id, dice);
}

/** The guild has given all the help that the player asked for. */
export function completeRequest(player: Player): void {
  const dice = new Dice('helpers');
  while (sendHelper(ownGuild(player), player.id, dice));
}

/** Has no request, and need not wait to make one. */
export function haveNotAsked(player: Player): void {
  withdrawRequest(ownGuild(player), player.id);
  helpTimes(player).lastHelp = 0;
}

/** Has friends, some of whom have written, an application to answer, and a request that the guild is helping with. */
export const social: Step = (player, { stage }) => {
  if (stage < LATE_STAGE || !isOpen(player, SystemFunctionIdDefine.FRIEND)) return;
  const dice = new Dice('social', player.id);
  const free = computerRunPlayers(player).filter(other => whyNoFriends(player, other) === ErrorCode.OK);
  const friends = dice.shuffled(free).slice(0, FRIENDS);
  for (const friend of friends) befriend(player, friend);
  for (const [index, friend] of friends.slice(0, GREETINGS.length).entries()) whisper(friend, player, GREETINGS[index]);
  sendSuitor(player);
  haveAsked(player, dice);
};
