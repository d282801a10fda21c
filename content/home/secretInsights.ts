import { EAttributeType as Attr, EGeniusType as Genius, EOutlineType as Outline } from '#enums';
import { roleIdeas } from '../battle';
import { skill } from '../battle/kit';
import { gives, type SkillRow } from '../battle/rows';

/** The roles that have a twig on the tree of resonance. */
export const pupils = roleIdeas.filter(({ genius }) => genius >= Genius.JIA);

/** After the role's main skill, its two passives and its attack. */
const baseOf = (roleId: number) => 100 * roleId + 80;

/** The passive that a role's twig teaches. */
export const insightOf = (roleId: number): number => baseOf(roleId) + 1;

/** In 1/10000, for the least genius. */
const lessons: Partial<Record<Outline, readonly [name: string, force: number, blood: number]>> = {
  [Outline.ATTACK]: ['锋', 600, 200],
  [Outline.DEFENSE]: ['岳', 100, 900],
  [Outline.CURE]: ['泽', 400, 500],
  [Outline.CONTROL]: ['机', 300, 600],
  [Outline.FEATHER]: ['风', 500, 400],
};

export const insightSkills: readonly SkillRow[] = pupils.flatMap(({ id, name, outline, genius }) => {
  const [word, force, blood] = lessons[outline]!;
  const times = 1 + (genius - Genius.JIA) / 2;
  const body = () => ({
    infoDes: `${name}的攻击提高{attr0}，气血提高{attr1}`,
    attrAddAbsolute: gives([Attr.FORCE_PERCE_PERCENT, force * times], [Attr.BLOOD_PERCE_PERCENT, blood * times]),
  });
  return skill(baseOf(id), [`灵犀·${word}`, body], {}, 1);
});
