import type { Row, tpl } from '#config/schema';
import type { EAttributeType, ECampType, EOutlineType, ESex } from '#enums';
import { type BattleLog, consoleLog } from './BattleLog';
import { type BuffFacts, buffFacts } from './buffFacts';
import { type SkillFacts, skillFacts } from './skillFacts';

export interface RoleFacts {
  readonly camp: ECampType;
  readonly outline: EOutlineType;
  readonly sex: ESex;
}

/** Where the rows come from: the loaded configuration, or plain rows. */
export interface BattleRows {
  role(roleId: number): Row<typeof tpl.RoleTpl> | undefined;
  npc(npcId: number): Row<typeof tpl.NpcInstanceTpl> | undefined;
  skill(skillId: number): SkillRow | undefined;
  buff(buffId: number): Row<typeof tpl.BuffTpl> | undefined;
  /** The attribute that protects from a buff. */
  buffImmuneAttr(buffId: number): EAttributeType;
  skillAttribute(level: number): Row<typeof tpl.RoleSpellAttributeTpl> | undefined;
  constant(key: string): number;
}

/** The row of a skill. No fight reads its texts, so a row may have them written out instead of their ids. */
export type SkillRow = Omit<Row<typeof tpl.RoleSkillTpl>, 'name' | 'infoDes' | 'effectDes'>;

/** What the battle reads of the tables, each row once. Serves any number of fights. */
export class BattleTables {
  private readonly roles = new Map<number, RoleFacts | undefined>();
  private readonly npcs = new Map<number, number | undefined>();
  private readonly skills = new Map<number, SkillFacts | undefined>();
  private readonly buffs = new Map<number, BuffFacts | undefined>();

  constructor(
    private readonly rows: BattleRows,
    private readonly log: BattleLog = consoleLog,
  ) {}

  role(roleId: number): RoleFacts | undefined {
    return this.once(this.roles, roleId, '侠客', id => {
      const row = this.rows.role(id);
      return row && { camp: row.camp ?? 0, outline: row.outline ?? 0, sex: row.sex ?? 0 };
    });
  }

  /** The role that an npc instance shows, 0 when there is no such instance. */
  npcRoleId(npcId: number): number {
    return this.once(this.npcs, npcId, 'npc', id => this.rows.npc(id)?.roleId || undefined) ?? 0;
  }

  skill(skillId: number): SkillFacts | undefined {
    return this.once(this.skills, skillId, '技能', id => {
      const row = this.rows.skill(id);
      return row && skillFacts(row, this.log);
    });
  }

  buff(buffId: number): BuffFacts | undefined {
    return this.once(this.buffs, buffId, 'buff', id => {
      const row = this.rows.buff(id);
      return row && buffFacts(row, this.rows.buffImmuneAttr(id), this.log);
    });
  }

  /** What one unit of a skill's `attrAdd` is worth at a skill level. */
  skillAttribute(level: number, attribute: EAttributeType): number {
    const row = this.rows.skillAttribute(level) as Record<string, number | undefined> | undefined;
    return row?.[`attrAdd${attribute}`] ?? 0;
  }

  /** A rate of the constant table, as a fraction. */
  rate(key: string): number {
    return this.rows.constant(key) / 10000;
  }

  private once<T>(known: Map<number, T | undefined>, id: number, what: string, read: (id: number) => T | undefined) {
    if (known.has(id)) return known.get(id);
    const facts = read(id);
    if (!facts) this.log.warn(`找不到${what}:`, id);
    known.set(id, facts);
    return facts;
  }
}
