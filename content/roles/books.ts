import { EAttributeType as Attr, EHeadResType, EOutlineType as Outline, EQualityType as Quality } from '#enums';
import { roleIdeas } from '../battle';
import type { RoleIdea } from '../battle/roles';
import type { Row, Rows } from '../compiler/Feature';
import { firstId, Item } from '../ids';
import { goods, resource, series } from '../write';
import { qualities } from './growth';

/**
 * What the memoirs of a role teach everybody: its own trade most of all. By the time one may read them there are some
 * thirty-five, which together make a team stronger by a sixth.
 */
const lessons: Readonly<Record<Outline, readonly [blood: number, force: number, defence: number]>> = {
  [Outline.NONE]: [0, 0, 0],
  [Outline.ATTACK]: [5, 2, 0.5],
  [Outline.DEFENSE]: [10, 0.8, 1.2],
  [Outline.CURE]: [9, 1, 0.9],
  [Outline.CONTROL]: [6, 1.5, 0.7],
  [Outline.FEATHER]: [6, 1.6, 0.6],
};

/** From the first quality on, each chapter of the memoirs teaches as much again. */
export const roleBooks: Rows<'roleBooks'> = roleIdeas.flatMap(({ id, genius, outline }) => {
  const [first, last] = qualities[genius];
  return series(first, last, level => ({
    id: firstId.roles + 100 * (id - 1000) + level,
    roleId: id,
    level,
    attributes: [Attr.BLOOD, Attr.FORCE, Attr.DEFENCE].map((attribute, i) => ({
      id: attribute,
      value: Math.round(lessons[outline][i] * genius * (level - first + 1)),
    })),
  }));
});

/** Gifts for reading a role's story, with the quality that each one takes. */
export function storyGift({ genius }: RoleIdea): Row<'role'>['storyGift'] {
  const [first, last] = qualities[genius];
  const gifts = [
    { quality: first, reward: resource(EHeadResType.LING_SHI, 20 * genius) },
    { quality: first + 2, reward: goods(Item.TALENT_DEW, 5 * genius) },
    { quality: Quality.JINDAN, reward: goods(Item.RECRUIT_TICKET, genius) },
    { quality: last, reward: resource(EHeadResType.LING_SHI, 200 * genius) },
  ];
  return gifts.filter(({ quality }, i) => i === 0 || (quality > gifts[i - 1].quality && quality <= last));
}
