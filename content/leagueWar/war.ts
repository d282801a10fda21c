import { ELeagueHegeGameRankType as Match, ELeagueHegeStageRankType as Ranked, EHeadResType as Res } from '#enums';
import type { Row, Rows } from '../compiler/Feature';
import { Item } from '../ids';
import { goods, MINUTE, resource } from '../write';

/** The war has one set of rules. */
export const leagueStage: Rows<'leagueStage'> = [
  {
    id: 1,
    count: 5,
    moveTime: 3000,
    moveRate: 10_000,
    moveItem: [resource(Res.LING_SHI, 20)],
    rebirthTime: MINUTE,
    rebirthItem: [resource(Res.LING_SHI, 50)],
    enemyTime: 30,
    energy: 100,
    attackPlayerEnergy: 10,
    attackPlayerTime: 10,
    attackNpcEnergy: 5,
    attackNpcTime: 10,
    safeTime: 5 * MINUTE,
    battleTime: 60 * MINUTE,
  },
];

/** Who is ranked, and in which matches: four weekly ones and the one at the end of the month. */
const lists: readonly (readonly [type: Ranked, gameType: Match, name: string, share: number])[] = [
  [Ranked.LEAGUE, Match.WEEK, '宗门·周赛', 1],
  [Ranked.PLAYER, Match.WEEK, '个人·周赛', 0.6],
  [Ranked.LEAGUE, Match.MONTH, '宗门·月赛', 3],
  [Ranked.PLAYER, Match.MONTH, '个人·月赛', 2],
];

const playerRanges = [[1], [2], [3], [4, 10], [11, 30], [31, 100]];
const guildRanges = [[1], [2], [3], [4, 5]];

export const leagueHegeStage: Rows<'leagueHegeStage'> = lists.flatMap(([type, gameType, , share], list) =>
  (type === Ranked.LEAGUE ? guildRanges : playerRanges).map((range, i): Row<'leagueHegeStage'> => {
    const worth = (playerRanges.length - i) * share;
    return {
      id: 100 * (list + 1) + i + 1,
      type,
      gameType,
      range,
      reward: [
        resource(Res.LEAGUE_MERIT, Math.round(100 * worth)),
        resource(Res.LING_SHI, Math.round(60 * worth)),
        goods(Item.AWAKENING_STONE, Math.ceil(worth)),
      ],
    };
  }),
);

export const tabTexts: Readonly<Record<string, string>> = Object.fromEntries(
  lists.map(([type, gameType, name]) => [`league.reward.tab.${type}.${gameType}`, name]),
);
