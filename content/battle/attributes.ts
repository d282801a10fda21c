import { EAttributeType as Attr, EGeniusType, EOutlineType } from '#enums';
import type { RoleIdea } from './roles';

/** Hit points, force, defence and agility at level 1 of a role of genius `JIA`. */
const bases: Partial<Record<EOutlineType, readonly [number, number, number, number]>> = {
  [EOutlineType.ATTACK]: [1000, 242, 93, 104],
  [EOutlineType.DEFENSE]: [1370, 185, 138, 90],
  [EOutlineType.CURE]: [1060, 190, 102, 97],
  [EOutlineType.CONTROL]: [1030, 217, 98, 110],
  [EOutlineType.FEATHER]: [1000, 222, 95, 116],
};

/** In 1/10000: aptitude decides how much of a role there is, not how it plays. */
const geniusShare: Partial<Record<EGeniusType, number>> = {
  [EGeniusType.BING]: 8800,
  [EGeniusType.YI]: 9400,
  [EGeniusType.JIA]: 10000,
  [EGeniusType.CHAO_JIA]: 10500,
  [EGeniusType.CHAO_CHAO_JIA]: 11000,
};

/** Each level adds this share of the value at level 1, so that fights last equally long at all levels. */
const GrowthShare = 600;
const AgilityGrowth = 1;

interface AttributeRow {
  id: Attr;
  value: number;
}

/** `attribute` and `levelUp` of a role's row. */
export function roleAttributes({ outline, genius }: RoleIdea): { attribute: AttributeRow[]; levelUp: AttributeRow[] } {
  const base = bases[outline] ?? [0, 0, 0, 0];
  const share = geniusShare[genius] ?? 10000;
  const attribute = base.map((value, i) => ({
    id: [Attr.BLOOD, Attr.FORCE, Attr.DEFENCE, Attr.AGILITY][i],
    value: Math.round((value * share) / 10000),
  }));
  const levelUp = attribute.map(({ id, value }) => ({
    id,
    value: id === Attr.AGILITY ? AgilityGrowth : Math.round((value * GrowthShare) / 10000),
  }));
  return { attribute, levelUp };
}
