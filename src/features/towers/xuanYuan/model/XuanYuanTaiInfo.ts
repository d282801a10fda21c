import { FULL_HEALTH, gaugesOf } from '#battle/rules/wounds';
import { shownRole } from '#battle/setup/npcRoles';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc } from '#core/text/Locale';
import { ECampType, EOutlineType } from '#enums';
import type { IRoleInfo } from '#protocol/role';
import type { XuanYuanNpcRole } from '#protocol/xuanYuan';
import { createIRoleInfo, RoleInfo } from '#roles/records';
import type { CommonRole } from '../../buffs/records';

interface Health {
  readonly hp: number;
  readonly anger: number;
}

/** Somebody of the party, as of now. */
export abstract class XuanYuanBaseRoleInfo {
  readonly hp: number;
  readonly anger: number;

  constructor(
    /** The instance id; below 0 for a supporter. */
    readonly id: number,
    private readonly record: IRoleInfo,
    readonly power: number,
    { hp, anger }: Health,
  ) {
    this.hp = hp;
    this.anger = anger;
  }

  get isSupporter(): boolean {
    return this.id < 0;
  }

  get hasFallen(): boolean {
    return this.hp <= 0;
  }

  get level(): number {
    return this.record.level;
  }

  get quality(): number {
    return this.record.quality;
  }

  get name(): string {
    const row = this.tpl();
    return row ? LocaleDesc(row.name()) : '';
  }

  getRoleID(): number {
    return this.record.id;
  }

  tpl(): tpl.RoleTpl | null {
    return dal.tploader.roleTpl.getRoleTpl(this.getRoleID());
  }

  /** For the line-up. */
  toRoleInfo(): RoleInfo {
    const params = { roleBloodState: gaugesOf(this.hp, this.anger) };
    return this.isSupporter ? shownRole(this.record, params) : new RoleInfo(this.record, params);
  }

  /** For the buff windows. */
  toCommonRole(): CommonRole {
    const { id: instanceID, quality, level } = this;
    const [camp, outline] = [this.tpl()?.camp() ?? ECampType.NONE, this.tpl()?.outline() ?? EOutlineType.NONE];
    return { instanceID, roleID: this.getRoleID(), quality, level, camp, outline };
  }
}

export class XuanYuanRoleInfo extends XuanYuanBaseRoleInfo {
  constructor(role: RoleInfo, health: Health = { hp: FULL_HEALTH, anger: 0 }) {
    super(role.instanceId, role.info, role.power, health);
  }
}

export class XuanYuanNpcRoleInfo extends XuanYuanBaseRoleInfo {
  constructor(info: XuanYuanNpcRole) {
    const { instanceId, roleId: id, level, quality, power } = info;
    super(instanceId, createIRoleInfo({ instanceId, id, level, quality }), power, info);
  }
}

type Order = (a: XuanYuanBaseRoleInfo, b: XuanYuanBaseRoleInfo) => number;

const byFallen: Order = (a, b) => Number(a.hasFallen) - Number(b.hasFallen);

/** Of the living, the supporters lead. */
const byStanding: Order = (a, b) =>
  (a.hasFallen ? 0 : Number(b.isSupporter) - Number(a.isSupporter)) ||
  b.quality - a.quality ||
  b.level - a.level ||
  b.power - a.power;

export const fallenLast: Order = (a, b) => byFallen(a, b) || byStanding(a, b);

export const fallenFirst: Order = (a, b) => byFallen(b, a) || byStanding(a, b);

/** By level, then power; behind the living come the fallen, the weakest first. */
export const lineUpOrder: Order = (a, b) =>
  byFallen(a, b) || (a.hasFallen ? -1 : 1) * (b.level - a.level || b.power - a.power || b.quality - a.quality);

export const XYTgetAllRoleForCommonInfo = (): CommonRole[] =>
  dal.xuanYuan
    .getRoleAllInfo()
    .sort(fallenLast)
    .map(role => role.toCommonRole());
