import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { remembered } from '#core/util/remembered';
import { EGuildWishType, type EOutlineType } from '#enums';
import { type Amount, amountsOf, type Sums, sumOf } from '#roles/rules/sums';

type Tables = Pick<TableSet, 'guildWishV2Tpl' | 'guildWishAttrTpl' | 'constantTpl'>;

export interface Hole {
  readonly id: number;
  readonly level: number;
}

export const breakLevel = ({ constantTpl }: Tables): number =>
  constantTpl.getConstantValue('guild.wish2.break_need_levels');

/** In spirit stones, of every reset but the first. */
export const resetPrice = ({ constantTpl }: Tables): number => constantTpl.getConstantValue('guild.wish2.reset.sycee');

/** From this level to the next; nothing where the table has no such level. */
export function priceOfHole(tables: Tables, row: tpl.GuildWishV2Tpl, level: number): tpl.ConsumeInfo[] | undefined {
  const costs = tables.guildWishAttrTpl.getBaseCostByLevelAndIndex(level, row.baseCost());
  return costs ? elements(costs, 'cost') : undefined;
}

export function attributesOfHole(tables: Tables, row: tpl.GuildWishV2Tpl, level: number): Amount[] {
  const list = tables.guildWishAttrTpl.getBaseAttriButeByLevelAndIndex(level, row.baseAttribute());
  return list ? amountsOf(elements(list, 'attribute')) : [];
}

/** The rules and bonuses that follow from a player's holes, for the client and the server. */
export class Shrine {
  private readonly _bonuses = new Map<EOutlineType, Sums>();

  constructor(
    private readonly tables: Tables,
    readonly holes: readonly Hole[],
  ) {}

  levelOf(id: number): number {
    return this.holes.find(hole => hole.id === id)?.level ?? 0;
  }

  rowsOf(type: EGuildWishType, job: EOutlineType): tpl.GuildWishV2Tpl[] {
    return this.tables.guildWishV2Tpl.getGuildWishConfigsByJob(type, job);
  }

  totalLevel(type: EGuildWishType, job: EOutlineType): number {
    return this.rowsOf(type, job).reduce((sum, row) => sum + this.levelOf(row.id()), 0);
  }

  isOpen(row: tpl.GuildWishV2Tpl): boolean {
    return row.needPreId() === 0 || this.levelOf(row.needPreId()) >= row.needPreLevel();
  }

  isAtMax(row: tpl.GuildWishV2Tpl): boolean {
    return this.levelOf(row.id()) >= row.maxLevel();
  }

  /** Every hole has reached the break level. */
  hasBreak(type: EGuildWishType, job: EOutlineType): boolean {
    const rows = this.rowsOf(type, job);
    return rows.length > 0 && rows.every(row => this.levelOf(row.id()) >= breakLevel(this.tables));
  }

  /** The second type rests on the break of the first: without it, it keeps its levels and gives nothing. */
  isInForce(type: EGuildWishType, job: EOutlineType): boolean {
    return type === EGuildWishType.PROTECTION || this.hasBreak(EGuildWishType.PROTECTION, job);
  }

  /** Worked out once, since it is asked for every role. */
  bonusOf(job: EOutlineType): Sums {
    return remembered(this._bonuses, job, () => sumOf(...this.holes.map(hole => this.gainOf(hole, job))));
  }

  private gainOf({ id, level }: Hole, job: EOutlineType): Amount[] {
    const row = this.tables.guildWishV2Tpl.getGuildWishConfigById(id);
    return row.job() === job && this.isInForce(row.type(), job) ? attributesOfHole(this.tables, row, level) : [];
  }
}
