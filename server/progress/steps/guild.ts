import { ECompetence, EFunctionOpenId } from '#enums';
import { EJoinType } from '#features/guild/hall/rules/limits';
import { sendApplicant } from '#server/features/guild/hall/applications';
import {
  charter,
  type Guild,
  guildsOf,
  hasRoom,
  membersOf,
  ownGuild,
  register,
  seatOf,
} from '#server/features/guild/hall/guilds';
import { foundGuild } from '#server/features/guild/hall/identity';
import { joinGuild, unattached } from '#server/features/guild/hall/membership';
import { leaveForGood } from '#server/features/guild/hall/operations';
import { addExp } from '#server/features/guild/hall/points';
import { appoint } from '#server/features/guild/hall/posts';
import { settleRealm } from '#server/features/guild/hall/settle';
import { DAY } from '#server/frame/days';
import type { Player } from '#server/frame/Player';
import { powerOfPlayer } from '#server/owned/power';
import { isOpen } from '#server/rules/opening';
import { LATE_STAGE, type Step } from '../Progress';

const FIRST_NAME = '青云别院';
const FELLOWS = 11;
const APPLICANTS = 3;
const POSTS = [ECompetence.MINLEADER, ECompetence.ELDER];
/** Enough for level 6. */
const EXP = 36_000;
const POINTS = 5200;
const MEMBERS_SINCE = 7 * DAY;

function leadGuild(player: Player): Guild {
  const isFirst = guildsOf(player).every(guild => charter(guild).name !== FIRST_NAME);
  const guild = foundGuild(player, {
    name: isFirst ? FIRST_NAME : `青云${register(player).count + 1}院`,
    bannerId: '1_1_6_4',
    declaration: '屋顶还漏，灯是亮的。来了就有一碗热的。',
    league: false,
  });
  const fellows = unattached(player)
    .slice(0, FELLOWS)
    .sort((a, b) => powerOfPlayer(b) - powerOfPlayer(a));
  for (const fellow of fellows) joinGuild(fellow, guild);
  addExp(guild, EXP);
  charter(guild).boom = POINTS;
  for (const [index, fellow] of fellows.slice(0, POSTS.length).entries()) appoint(guild, fellow, POSTS[index]);
  for (let count = 0; count < APPLICANTS; count++) sendApplicant(guild);
  return guild;
}

/** Has gone long ago, and left the guild to another. */
export function haveLeft(player: Player, league = false): void {
  leaveForGood(player, ownGuild(player, league));
  seatOf(player, league).rejoinTime = 0;
}

/** Has been a plain member for a week. */
export function haveJoined(player: Player, guild: Guild): void {
  joinGuild(player, guild);
  seatOf(player, guild.league).joinTime = player.server.now() - MEMBERS_SINCE;
}

/** Has led a guild for a week, with applicants at its gate, and is a plain member of a league. */
export const guild: Step = (player, { stage }) => {
  if (stage < LATE_STAGE || !isOpen(player, EFunctionOpenId.GUILD)) return;
  settleRealm(player);
  const joinTime = player.server.now() - MEMBERS_SINCE;
  for (const member of membersOf(leadGuild(player))) seatOf(member).joinTime = joinTime;
  const league = guildsOf(player, true).find(one => charter(one).applyType === EJoinType.AT_ONCE && hasRoom(one));
  if (league) haveJoined(player, league);
};
