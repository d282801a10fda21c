import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { ESpellFontColorType } from '#enums';
import { elements } from '../elements';
import type { TextId, tpl } from '../schema';

export interface SkillLevel {
  skillId: number;
  /** 0 while the skill is locked. */
  level: number;
}

const WHITE = 0xffffff;

/** Text and outline by the kind of skill. */
const COLORS: { readonly [K in ESpellFontColorType]?: readonly [text: number, outline: number] } = {
  1: [0x60d393, 0x105d43],
  2: [0xfb815f, 0x831b18],
  3: [0x5fcbfb, 0x184583],
  4: [0xf581e7, 0x611883],
};

/** A skill of a role. The basic attack has no row: the id of the role stands for it. */
export class RoleSkillInfo {
  constructor(
    public info?: SkillLevel,
    /** 0 is the anger skill, the passive ones follow, -1 is the basic attack. */
    readonly idx = 0,
    readonly isMainSkill = false,
    readonly isAttackSkill = false,
  ) {}

  get skillId(): number {
    return this.info?.skillId ?? 0;
  }

  get level(): number {
    return this.info?.level ?? 0;
  }

  get tpl(): tpl.RoleSkillTpl | null {
    return this.isAttackSkill ? null : dal.tploader.roleSpellTpl.getRoleSkillTpl(this.skillId);
  }

  get nameId(): TextId {
    return this.tpl?.name() ?? 0;
  }

  get name(): string {
    return LocaleDesc(this.nameId);
  }

  get infoDes(): string {
    const id = this.tpl?.infoDes();
    if (id === undefined) return '';
    const text = dal.tploader.desTpl.getDesc(id);
    if (id === 0) console.warn('infoDesId为0');
    else if (text === null) console.warn('多语言找不到infoDesId', id);
    return text ?? '';
  }

  get effectDes(): string {
    return LocaleDesc(this.tpl?.effectDes());
  }

  get displayId(): number {
    return this.tpl ? this.tpl.displayId() : this.skillId;
  }

  get fontColorType(): ESpellFontColorType {
    return this.tpl?.fontColor() ?? ESpellFontColorType.NONE;
  }

  get fontColor(): number {
    return COLORS[this.fontColorType]?.[0] ?? WHITE;
  }

  get fontOutlineColor(): number {
    return COLORS[this.fontColorType]?.[1] ?? WHITE;
  }

  /** The ids of the skill at level 1, 2, 3, … */
  get skillGroup(): number[] {
    if (!this.tpl) return [];
    const group = elements(this.tpl, 'skillGroup').filter(id => id > 0);
    return group.length > 0 ? group : [this.skillId];
  }

  get skillGroupInfoList(): RoleSkillInfo[] {
    return this.skillGroup.map(
      (skillId, i) => new RoleSkillInfo({ skillId, level: i + 1 }, this.idx, this.isMainSkill, this.isAttackSkill),
    );
  }
}
