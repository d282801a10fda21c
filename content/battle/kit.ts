import { type EAttributeType, ECampType, ESpellFontColorType, type ESpellTargetType } from '#enums';
import { describe } from './describe';
import type { RoleIdea } from './roles';
import { damage, gives, type SkillRow, self } from './rows';

/** Gives a number its value at a skill level: what it is at level 1, and what each further level adds. */
export type AtLevel = (first: number, step?: number) => number;
/** `infoDes` names the numbers of the row instead of repeating them. */
export type SkillBody = (at: AtLevel) => Omit<SkillRow, 'id' | 'name'>;
export type SkillPlan = readonly [name: string, body: SkillBody];

/** A skill that deals this share of the usual damage, and its further effects. */
export const hit =
  (
    infoDes: string,
    targetType: ESpellTargetType,
    share: number,
    { effects = [], ...more }: Omit<ReturnType<SkillBody>, 'infoDes'> = {},
  ): SkillBody =>
  () => ({ infoDes, targetType, isHurtSpell: true, ...more, effects: [damage(share), ...effects] });

/** A skill that permanently raises attributes of its owner. */
export const grown =
  (infoDes: string, ...gains: readonly (readonly [EAttributeType, number])[]): SkillBody =>
  () => ({ infoDes, ...self, attrAddAbsolute: gives(...gains) });

const RoleSkillLevels = 3;

/** A skill without a display of its own shows nothing but what it does. */
export type SkillLook = Pick<SkillRow, 'fontColor' | 'displayId' | 'iconId'>;

/** Colours of the small banner that names a skill which a role uses by itself. */
export const bannerColors: Partial<Record<ECampType, ESpellFontColorType>> = {
  [ECampType.WARRIOR]: ESpellFontColorType.RED,
  [ECampType.ZEN]: ESpellFontColorType.GREEN,
  [ECampType.TAOISM]: ESpellFontColorType.BLUE,
  [ECampType.CONFUCIANIST]: ESpellFontColorType.PURPLE,
  [ECampType.FAIRY]: ESpellFontColorType.PURPLE,
  [ECampType.EMPEROR]: ESpellFontColorType.RED,
};

/** The rows of a skill, one a level. `base` ends in 0, level L has the id base + L. */
export function skill(base: number, [name, body]: SkillPlan, look: SkillLook, levels = RoleSkillLevels): SkillRow[] {
  const skillGroup = Array.from({ length: levels }, (_, i) => base + i + 1);
  return skillGroup.map((id, i) => {
    const given = body((first, step = 0) => first + step * i);
    const row: SkillRow = { id, name, iconId: base, triggerRate: 10000, skillGroup, ...look, ...given };
    return { ...row, infoDes: describe(row) };
  });
}

/** All that a role can do in a fight. */
export interface RoleKit {
  readonly main: SkillPlan;
  readonly passives: readonly [SkillPlan, SkillPlan];
  /** Comes with the main skill: a basic attack of its own. */
  readonly attack?: SkillPlan;
}

/** The skills of a role and how its row names them. */
export interface RoleSkills {
  readonly rows: readonly SkillRow[];
  readonly skill: number;
  readonly passiveSkill: readonly number[];
  readonly serverSkill: { readonly skillId: number; readonly otherSkillId: readonly number[] };
}

/** Role 1001 has the skills 100111, 100121, 100131 and 100141 and their further levels. */
export function roleSkills({ id, camp }: RoleIdea, { main, passives, attack }: RoleKit): RoleSkills {
  const fontColor = bannerColors[camp];
  const baseOf = (place: number) => id * 100 + 10 * place;
  // The main skill gets no colour, and so no small banner: the large one names it.
  const mainRows = skill(baseOf(1), main, { displayId: baseOf(1) });
  const passiveRows = passives.map((plan, i) => skill(baseOf(2 + i), plan, { fontColor }));
  const attackRows = attack ? [skill(baseOf(4), attack, { fontColor, displayId: baseOf(4) })] : [];
  return {
    rows: [mainRows, ...passiveRows, ...attackRows].flat(),
    skill: mainRows[0].id,
    passiveSkill: passiveRows.map(([first]) => first.id),
    serverSkill: { skillId: mainRows[0].id, otherSkillId: attackRows.map(([first]) => first.id) },
  };
}
