import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { TableSet } from '#config/TableSet';
import { type ECampType, EOutlineType, ERoleEquipType } from '#enums';
import { awakenGain, awakenShare } from './awakening';
import { amountsOf, type Sums, sumOf } from './sums';

/** What the attributes of a piece of equipment depend on. */
export interface Piece {
  /** Of its item. */
  readonly id: number;
  readonly level: number;
  readonly entryIds?: readonly number[];
  readonly resonateId?: number;
  readonly camp?: ECampType;
  readonly awakenLevel?: number;
}

export const EQUIP_PLACES = [
  ERoleEquipType.WEAPON,
  ERoleEquipType.HELMET,
  ERoleEquipType.ARMOR,
  ERoleEquipType.BOOTS,
] as const;

export const equipRowOf = ({ itemTpl }: TableSet, itemId: number): tpl.RoleEquipTpl | null =>
  itemTpl.getItem(itemId)?.roleEquip() ?? null;

export const canWear = (outline: EOutlineType, row: tpl.RoleEquipTpl | null): boolean =>
  row !== null && (row.outline() === EOutlineType.NONE || row.outline() === outline);

/** What the piece gives by itself, with the hardening of the row below its level. */
export function pieceBase(tables: TableSet, { id, level }: Piece): Sums {
  const row = equipRowOf(tables, id);
  const hardening = row && tables.roleEquipIntensifyTpl.getRoleEquipIntensifyTpl(row.intensifyId(), level - 1);
  return sumOf(amountsOf(elements(row, 'baseAttribute')), amountsOf(elements(hardening, 'attribute')));
}

/** What its awakening adds to that. */
function pieceAwakening(tables: TableSet, piece: Piece): Sums {
  if (!piece.awakenLevel) return sumOf();
  const share = awakenShare(equipRowOf(tables, piece.id), piece.awakenLevel);
  return new Map(Array.from(pieceBase(tables, piece), ([id, value]) => [id, awakenGain(value, share)]));
}

export function pieceEntries({ roleEquipAttributeTpl }: TableSet, { entryIds = [] }: Piece): Sums {
  return sumOf(
    amountsOf(entryIds.flatMap(id => roleEquipAttributeTpl.getRoleEquipAttributeTpl(id)?.attribute() ?? [])),
  );
}

export function pieceResonance({ roleEquipResonanceTpl }: TableSet, { resonateId }: Piece): Sums {
  const row = resonateId ? roleEquipResonanceTpl.getRoleResonanceTplForID(resonateId) : null;
  return sumOf(amountsOf(elements(row, 'attributes').slice(0, 1)));
}

export function pieceCamp({ itemTpl, roleEquipCampTpl }: TableSet, { id, camp }: Piece): Sums {
  const row = camp ? roleEquipCampTpl.getRoleEquipCampTpl(camp, itemTpl.getItem(id)?.quality() ?? 0) : null;
  return sumOf(amountsOf(elements(row, 'attributes')));
}

export const pieceAttributes = (tables: TableSet, piece: Piece): Sums =>
  sumOf(...[pieceBase, pieceAwakening, pieceEntries, pieceResonance, pieceCamp].map(part => part(tables, piece)));

export type SuitRows = readonly [inForce: tpl.RoleEquipSuitTpl | undefined, next: tpl.RoleEquipSuitTpl | undefined];

/** A suit needs a piece at every place, and goes by the least hardened one. */
export function suitRows({ roleEquipSuitTpl }: TableSet, worn: readonly Piece[]): SuitRows {
  const rows = roleEquipSuitTpl.getRoleEquipSuitList();
  const level = worn.length < EQUIP_PLACES.length ? -1 : Math.min(...worn.map(piece => piece.level));
  const reached = rows.findLastIndex(row => row.enhanceLevel() <= level);
  return [rows[reached], rows[reached + 1]];
}

/** All that a role draws from what it wears. */
export function wornAttributes(tables: TableSet, worn: readonly Piece[]): Sums {
  if (worn.length === 0) return sumOf();
  const [suit] = suitRows(tables, worn);
  return sumOf(...worn.map(piece => pieceAttributes(tables, piece)), amountsOf(elements(suit, 'attributes')));
}
