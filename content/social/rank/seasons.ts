import type { Rows } from '#content/compiler/Feature';
import { resource, series } from '#content/write';
import { EHeadResType as Res, ETrilifeSeasonType as Season } from '#enums';

const Places = 50;

/** Later seasons count their places on behind those of the first. */
const seasons: readonly (readonly [Season, offset: number, prize: number])[] = [
  [Season.FIRST, 0, 1200],
  [Season.LATER, Places, 1000],
];

/** The first place gains most, the last one a tenth of it. */
const share = (rank: number) => Math.max(0.1, 1 / rank ** 0.6);

export const experienceRankMail: Rows<'experienceRankMail'> = seasons.flatMap(([rankType, offset, prize]) =>
  series(1, Places, rank => ({
    id: offset + rank,
    rankType,
    rank: offset + rank,
    prize: [resource(Res.LING_SHI, 10 * Math.round((prize * share(rank)) / 10))],
  })),
);
