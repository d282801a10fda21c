import { getCommonQualityColor, getRoleEquipColorLight } from '#art/roleColors';
import type { tpl } from '#config/schema';
import type { AttrInfo } from '#config/values';
import { dal } from '#core/dal';
import { ECampType, EQualityType, ERoleEquipType } from '#enums';
import type { RoleEquipmentInfo } from '#protocol/roleEquip';
import { awakenShare } from '../rules/awakening';
import { equipRowOf, pieceAttributes, pieceBase, pieceCamp, pieceEntries, pieceResonance } from '../rules/equipment';
import { powerOf } from '../rules/power';
import { CAMP_QUALITY, RESONANCE_QUALITY } from '../rules/refining';
import { type AttrMap, toAttrMap } from './attrMap';

/** A piece of equipment. Its attributes follow its fields at once. */
export class RoleEquipInfo {
  awakenLevel = 0;
  instanceId = 0;
  /** Of its item; an upgrade changes it. */
  id = 0;
  /** How far it is hardened. */
  level = 0;
  exp = 0;
  num = 1;
  /** The owned role that wears it; 0 in the bag. */
  roleId = 0;
  camp = ECampType.NONE;
  lock = false;
  entryIds: readonly number[] = [];
  resonateId = 0;

  constructor(record?: Partial<RoleEquipmentInfo> | RoleEquipInfo) {
    Object.assign(this, record);
  }

  get tpl(): tpl.ItemTpl | null {
    return dal.tploader.itemTpl.getItem(this.id);
  }

  get toRoleEquipTpl(): tpl.RoleEquipTpl | null {
    return equipRowOf(dal.tploader, this.id);
  }

  get quality(): EQualityType {
    return this.tpl?.quality() ?? EQualityType.NONE;
  }

  get pos(): ERoleEquipType {
    return this.toRoleEquipTpl?.pos() ?? ERoleEquipType.NONE;
  }

  /** Its own attributes with the hardening. */
  get equipAttr(): AttrMap {
    return toAttrMap(pieceBase(dal.tploader, this));
  }

  /** Of the entries that hardening has opened. */
  get intensifyAttr(): AttrMap {
    return toAttrMap(pieceEntries(dal.tploader, this));
  }

  get resonateAttr(): AttrMap {
    return toAttrMap(pieceResonance(dal.tploader, this));
  }

  get campAttr(): AttrMap {
    return toAttrMap(pieceCamp(dal.tploader, this));
  }

  get power(): number {
    return powerOf(dal.tploader, pieceAttributes(dal.tploader, this));
  }

  get maxLevel(): number {
    return dal.tploader.roleEquipIntensifyTpl.getRoleEquipIntensifyMax(this.intensifyId);
  }

  get isLevelFull(): boolean {
    return this.level >= this.maxLevel;
  }

  /** Holds the cost of the next attempt. */
  get intensifyTpl(): tpl.RoleEquipIntensifyTpl | null {
    return dal.tploader.roleEquipIntensifyTpl.getRoleEquipIntensifyTpl(this.intensifyId, this.level);
  }

  /** By quality, then by hardening; anything is better than nothing. */
  isBetterThan(other: RoleEquipInfo | undefined): boolean {
    return !other || (this.quality - other.quality || this.level - other.level) > 0;
  }

  getEquipResonInfo(): AttrInfo | undefined {
    return [...this.resonateAttr.values()].at(0);
  }

  /** For each entry, the level of hardening that opens it. */
  getEquipIntensifyAttrDefalut(): number[] {
    return dal.tploader.roleEquipIntensifyTpl.getRoleEquipIntensifyAttrList(this.intensifyId);
  }

  /** The entries that a wash draws anew; nothing for a piece that cannot be washed, or has none yet. */
  getEquipIntensiyArr(): readonly number[] | undefined {
    return this.toRoleEquipTpl?.refresh1CostLength() && this.entryIds.length > 0 ? this.entryIds : undefined;
  }

  /** The best that a wash can draw. */
  getMaxRandomEntryIds(): number[] {
    const rows = dal.tploader.roleEquipAttributeTpl.getAllEntries();
    const best = Math.max(...rows.map(row => row.quality()));
    return rows.filter(row => row.quality() === best).map(row => row.id());
  }

  /** Past the upgrade that brings a resonance. */
  get isHighGrade(): boolean {
    return this.quality > RESONANCE_QUALITY;
  }

  getEquipCanSelectResonate(): boolean {
    return this.quality >= RESONANCE_QUALITY;
  }

  getEquipCanSelectCamp(): boolean {
    return this.quality === CAMP_QUALITY;
  }

  /** What the base attributes gain at a level of awakening, in 1/10000; 0 beyond the top. */
  getAwakenAddPercent(level = this.awakenLevel): number {
    return awakenShare(this.toRoleEquipTpl, level);
  }

  getEquipCanStrength(): boolean {
    return this.intensifyId > 0;
  }

  /** Whether it can become the piece of the next quality. */
  getEquipCanStep(): boolean {
    return this.getNextUpgradeInfo() !== null;
  }

  getEquipCanAwaken(): boolean {
    return (this.toRoleEquipTpl?.awakenAdditionLength() ?? 0) > 0;
  }

  getNextUpgradeInfo(): tpl.ItemTpl | null {
    return dal.tploader.itemTpl.getItem(this.toRoleEquipTpl?.awakeId() ?? 0);
  }

  getRoleEquipColorLight(quality = this.quality): number {
    return getRoleEquipColorLight(quality);
  }

  getRoleEquipColorDark(quality = this.quality): number {
    return getCommonQualityColor(quality, { isDarkColor: true });
  }

  /** Of an entry, like the seal of its quality. */
  getIntensifyScoreColorLight(entryQuality: EQualityType): number {
    return getCommonQualityColor(2 * Math.max(entryQuality - 1, 0));
  }

  getIntensifyScoreColorDark(entryQuality: EQualityType): number {
    return getCommonQualityColor(2 * Math.max(entryQuality - 1, 0), { isDarkColor: true });
  }

  private get intensifyId(): number {
    return this.toRoleEquipTpl?.intensifyId() ?? 0;
  }
}
