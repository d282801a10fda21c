import { EAttributeType as Attr, EGeniusType as Genius, EQualityType as Quality } from '#enums';
import { roleAttributes } from '../battle';
import type { RoleIdea } from '../battle/roles';
import type { Rows } from '../compiler/Feature';
import { series } from '../write';

/** Between which qualities a role of each aptitude grows. */
export const qualities: Readonly<Record<Genius, readonly [first: Quality, last: Quality]>> = {
  // Monsters and passers-by never rise.
  [Genius.NONE]: [Quality.FANTI, Quality.FANTI],
  [Genius.BING]: [Quality.FANTI, Quality.DONGFU],
  [Genius.YI]: [Quality.LIANTI, Quality.LONGMEN],
  // Roles that start alike end alike: screens take the highest level from the first quality.
  [Genius.JIA]: [Quality.ZHUHUN, Quality.GUIYI5],
  [Genius.CHAO_JIA]: [Quality.ZHUHUN, Quality.GUIYI5],
  [Genius.CHAO_CHAO_JIA]: [Quality.ZHUHUN, Quality.GUIYI5],
};

/** What each quality adds to the strength of a role, whatever its aptitude. */
const QualityGrowth = 1.08;
const QualityAgility = 0.02;

export const strengthOf = (quality: Quality): number => QualityGrowth ** (quality - 1);
const agilityOf = (quality: Quality): number => 1 + QualityAgility * (quality - 1);

const share = (factor: number) => Math.round(10000 * factor);

export const roleTrain: Rows<'roleTrain'> = Object.entries(qualities).flatMap(([genius, [first, last]]) =>
  series(first, last, quality => ({
    genius: Number(genius),
    qualityLevel: quality - first,
    quality,
    strengThen: share(strengthOf(quality)),
    shenFa: share(agilityOf(quality)),
  })),
);

interface AttributeRow {
  readonly id: Attr;
  readonly value: number;
}

/** All that attributes depend on. */
type Body = Pick<RoleIdea, 'outline' | 'genius'>;

/** A role's own attributes at a level and quality, as the game works them out. */
export function attributesAt(role: Body, level: number, quality: Quality): AttributeRow[] {
  const { attribute, levelUp } = roleAttributes(role as RoleIdea);
  return attribute.map(({ id, value }, i) => ({
    id,
    value: Math.floor(
      (value + levelUp[i].value * (level - 1)) * (id === Attr.AGILITY ? agilityOf(quality) : strengthOf(quality)),
    ),
  }));
}
