import type { tpl } from '#config/schema';
import { AttrInfo, type ItemIconOptions, ItemIconParamsInfo, type RoleSkillInfo } from '#config/values';
import { dal } from '#core/dal';
import { FormatPower } from '#core/text/FormatCommonNum';
import { getRoleQualityName } from '#core/text/roleNames';
import { DeepCopy } from '#core/util/DeepCopy';
import { type EAttributeType, ECampType, EHeadResType, EQualityType } from '#enums';
import type { PlayerRoleDetail } from '#protocol/general';
import type { IRoleInfo, RoleTalentAttrInfo } from '#protocol/role';
import { getQualityMax, getRoleMaxLevel } from '../levels';
import { getRoleSkillList } from '../skills';
import type { ReadonlyAttrMap } from './attrMap';
import { RoleTemplate } from './RoleTemplate';
import { createIRoleInfo, roleRecord } from './roleRecord';
import type { SpiritBodyInfo } from './SpiritBodyInfo';

export interface Gauge {
  readonly current: number;
  readonly max: number;
}

export interface RoleParams {
  readonly npcId?: number;
  /** Takes the place of all that would be computed. */
  readonly attributeMap?: ReadonlyAttrMap;
  /** In modes whose wounds last. */
  readonly roleBloodState?: { readonly hp: Gauge; readonly anger: Gauge };
}

const NO_ATTRIBUTES: ReadonlyAttrMap = new Map();

/** A role with all that follows from its record. Whoever changes `info` calls `parseData`: nothing else derives anew. */
export class RoleInfo extends RoleTemplate {
  tpl: tpl.RoleTpl | null = null;
  info: IRoleInfo;
  level = 0;
  trainTpl: tpl.RoleTrainTpl | null = null;
  /** The price of the next quality; nothing at the end of the ladder. */
  talentTpl: tpl.RoleTalentTpl | null = null;
  skillList: readonly RoleSkillInfo[] = [];
  baseAttribute = NO_ATTRIBUTES;
  skillAttribute = NO_ATTRIBUTES;
  allAttribute = NO_ATTRIBUTES;
  power = 0;
  /** Makes this an entry for a unit of a spirit body. */
  spiritBodyInfo: SpiritBodyInfo | undefined;
  /** What is known of another player's role. */
  roleData: PlayerRoleDetail | undefined;
  private _instanceId = 0;
  private _id = 0;
  private _quality = EQualityType.NONE;

  constructor(
    info?: IRoleInfo,
    readonly param?: RoleParams,
  ) {
    super();
    this.info = info ?? roleRecord();
    if (info) this.parseData();
  }

  /** The role of a row at its highest quality and level, as the codex shows it. */
  static fullyGrown(id: number): RoleInfo {
    const role = new RoleInfo();
    role.createTplRoleInfo(id);
    role.info.quality = role.qualityMax;
    role.info.level = role.maxLevel;
    role.parseData();
    return role;
  }

  /** Another player's role. Nothing of the viewer's own codex and blessings counts for it. */
  static ofAnother(detail: PlayerRoleDetail): RoleInfo {
    const { roleId: id, level, quality, attributes, talents: talentIds, talentAttrs } = detail;
    const attributeMap = new Map(attributes.map(({ id, value }) => [id, new AttrInfo(id, value)]));
    const info = createIRoleInfo({ id, level, quality, talentIds, talentAttrs });
    const role = new RoleInfo(info, attributeMap.size > 0 ? { attributeMap } : undefined);
    role.roleData = detail;
    return role;
  }

  get instanceId(): number {
    return this.spiritBodyInfo?.instanceId ?? this._instanceId;
  }

  /** Of the role's row, or of a spirit body's item. */
  get id(): number {
    return this.spiritBodyInfo?.itemId ?? this._id;
  }

  get quality(): EQualityType {
    return this.spiritBodyInfo?.quality ?? this._quality;
  }

  get camp(): ECampType {
    return this.spiritBodyInfo?.camp ?? this.tpl?.camp() ?? ECampType.NONE;
  }

  get isSpiritBody(): boolean {
    return this.spiritBodyInfo !== undefined;
  }

  override get npcId(): number {
    return this.param?.npcId ?? 0;
  }

  get qualityName(): string {
    return getRoleQualityName(this.quality);
  }

  /** Follows `info` at once, as `maxLevel` does. */
  get qualityMax(): EQualityType {
    return getQualityMax(dal.tploader.roleTpl.getRoleTpl(this.info.id)?.qualityMax() ?? EQualityType.NONE);
  }

  get maxLevel(): number {
    return getRoleMaxLevel(this.info.quality);
  }

  get isQualityMax(): boolean {
    if (!this.tpl) return false;
    // Long lists ask this of every role, and only from the fifteenth quality on does it depend on an open function.
    return this.quality >= (this.quality < EQualityType.GUIYI ? this.tpl.qualityMax() : this.qualityMax);
  }

  get powerStr(): string {
    return FormatPower(this.power);
  }

  get talentIds(): readonly number[] {
    return this.info.talentIds;
  }

  get talentAttrs(): readonly RoleTalentAttrInfo[] {
    return this.info.talentAttrs;
  }

  getTalentAttrByPos(pos: number): RoleTalentAttrInfo | undefined {
    return this.talentAttrs.find(slot => slot.pos === pos);
  }

  /** With the value that screens show. */
  getAllAttribute(id: EAttributeType): AttrInfo {
    return new AttrInfo(id, dal.attribute.calculateShowAttrValue(this.allAttribute, id));
  }

  /** An attribute as screens show it, without gear, talents and blessings. */
  getBaseShowAttribute(id: EAttributeType): AttrInfo {
    const own = dal.attribute.calculateRoleAllAttr(this, true);
    return new AttrInfo(id, dal.attribute.calculateShowAttrValue(own, id));
  }

  /** Makes `info` that of a role that nobody owns, as it starts. */
  createTplRoleInfo(id: number): void {
    this.info = createIRoleInfo({ id });
    this.parseData();
  }

  parseData(): void {
    const { attribute, tploader } = dal;
    const { info } = this;
    this._instanceId = info.instanceId;
    this._id = info.id;
    this._quality = info.quality;
    this.level = info.level;
    this.tpl = tploader.roleTpl.getRoleTpl(info.id);
    this.findGrowthRows();
    this.skillList = getRoleSkillList(this);
    this.baseAttribute = attribute.calculateRoleBaseAttr(this);
    this.skillAttribute = attribute.calculateRoleSkillAttr(this.skillList);
    this.allAttribute = this.param?.attributeMap ?? (this.tpl ? attribute.calculateRoleAllAttr(this) : NO_ATTRIBUTES);
    this.power = attribute.getPowerByAttribute(this.allAttribute);
  }

  /** A copy that shares nothing: a snapshot, or with changes a preview such as `{ quality: role.quality + 1 }`. */
  copy(changes?: Partial<IRoleInfo>): RoleInfo {
    const copy = new RoleInfo({ ...DeepCopy(this.info), ...changes }, this.param);
    copy.roleData = this.roleData;
    return copy;
  }

  getItemIconParamsInfo(overrides?: ItemIconOptions): ItemIconParamsInfo {
    const { id, quality, level, camp, genius } = this;
    if (this.spiritBodyInfo) return new ItemIconParamsInfo(EHeadResType.GOODS, id, 1, { quality, ...overrides });
    return new ItemIconParamsInfo(EHeadResType.ROLE, id, 1, {
      quality,
      level,
      roleOptions: { camp, genius },
      ...overrides,
    });
  }

  /**
   * Finds the rows for the role's level and quality. For an unknown key, these tables return an empty row, which counts
   * as none.
   */
  private findGrowthRows(): void {
    const { roleTalentTpl, roleTrainTpl } = dal.tploader;
    const grown = this.tpl && { tpl: this.tpl, info: this.info };
    const train = grown && roleTrainTpl.getRoleTrainTplByRoleInfo(grown);
    const rise = grown && roleTalentTpl.getRoleTalentTplByRoleInfo(grown);
    this.trainTpl = train?.strengThen() ? train : null;
    this.talentTpl = rise?.roleId() ? rise : null;
  }
}
