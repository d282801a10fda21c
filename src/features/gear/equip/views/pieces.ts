import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { AttrInfo, ItemIconParamsInfo, type RoleEquipIconOptions } from '#config/values';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { getRoleCampName } from '#core/text/roleNames';
import type { Label } from '#engine';
import { type ECampType, EHeadResType, type EQualityType } from '#enums';
import type { RoleEquipInfo } from '#roles/records';

// How a piece of equipment is pictured and named.

export const pieceIcon = (piece: RoleEquipInfo, options: RoleEquipIconOptions = {}): ItemIconParamsInfo =>
  new ItemIconParamsInfo(EHeadResType.GOODS, piece.id, 1, { roleEquipOptions: { roleEquipInfo: piece, ...options } });

const resonanceRow = (id: number) => (id ? dal.tploader.roleEquipResonanceTpl.getRoleResonanceTplForID(id) : null);

/** Ends in a dot, since it stands before the name of a piece. */
function resonancePrefix(id: number): string {
  const row = resonanceRow(id);
  return row ? LocaleDesc(row.name()) : '';
}

export const pieceName = (piece: RoleEquipInfo, resonateId = piece.resonateId): string =>
  resonancePrefix(resonateId) + LocaleDesc(piece.tpl?.name());

/** On a dark ground. */
export function showName(label: Label, piece: RoleEquipInfo, resonateId?: number): void {
  label.text = pieceName(piece, resonateId);
  label.color = piece.getRoleEquipColorLight();
}

export const attrOf = (listed: tpl.AttributeInfo): AttrInfo => new AttrInfo(listed.id(), listed.value());

/** A resonance or a camp, in words. */
export interface BonusText {
  readonly name: string;
  /** "+2%暴击率", one for each attribute. */
  readonly gains: readonly string[];
}

const gainsOf = (listed: readonly tpl.AttributeInfo[]) => listed.map(attrOf).map(one => `+${one.valueStr}${one.name}`);

export const resonanceText = (id: number): BonusText => ({
  name: resonancePrefix(id).replace(/·$/, ''),
  gains: gainsOf(elements(resonanceRow(id), 'attributes').slice(0, 1)),
});

export const campText = (camp: ECampType, quality: EQualityType): BonusText => ({
  name: getRoleCampName(camp),
  gains: gainsOf(elements(dal.tploader.roleEquipCampTpl.getRoleEquipCampTpl(camp, quality), 'attributes')),
});

export const inOneLine = ({ name, gains }: BonusText): string => [name, ...gains].join(' ');

/** Empty for a piece that was never awakened. */
export const awakeningText = (piece: RoleEquipInfo): string =>
  piece.awakenLevel > 0 ? LocaleFormat('equip.awakened', piece.awakenLevel, piece.getAwakenAddPercent() / 100) : '';

export const wearerName = ({ roleId }: RoleEquipInfo): string => dal.role.getRoleInfo(roleId)?.name ?? '';
