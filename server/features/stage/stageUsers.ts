import type { StageUserInfo } from '#protocol/experience';
import type { Draft } from '#protocol/wire';
import { areFellows } from '#server/features/guild/hall/guilds';
import { areFriends } from '#server/features/social/friend/circle';
import type { Player } from '#server/frame/Player';
import { cardOf } from '#server/people/cards';
import { campaignList } from '#server/ranks/lists';
import { ALL_STARS, campaign } from './progress';

const SHOWN_AT_A_STAGE = 20;

/** The others whose last passed stage is in a chapter; at each stage those who came last. */
export function stageUsers(viewer: Player, chapter: number): Draft<StageUserInfo>[] {
  const { server } = viewer;
  const others = campaignList.scores(viewer).filter(({ id }) => id !== viewer.id);
  return server.content.stageDataTpl.getTileMapStageList2(chapter).flatMap(row => {
    const stageId = row.id();
    const latest = others.filter(({ value }) => value === stageId).slice(-SHOWN_AT_A_STAGE);
    return latest
      .flatMap(({ id }) => server.player(id) ?? [])
      .map(player => ({
        ...cardOf(player),
        stageId,
        friend: areFriends(viewer, player),
        guildMember: areFellows(viewer, player),
        star3Group: campaign(player).stars[stageId] === ALL_STARS,
      }));
  });
}
