/*
 * Writes the lines for the entries that hardening gives to equipment, in a wide and a narrow form.
 * An open entry is looked up in the table and coloured by its quality; a locked one gets a fixed
 * text and a gray. Both are brought into one shape first, so that a single function can write
 * either to the labels.
 */
import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { AttrInfo } from '#config/values';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Component, type Label, prefab, Row, Sprite } from '#engine';
import type { RoleEquipInfo } from '#roles/records';
import { Text } from '#ui/kit/look';

/**
 * The colour of name and value while an entry is locked, in place of one chosen by quality.
 */
const LOCKED = 0x666671;

/**
 * The only thing the lines ask of a piece is a colour for a quality, so a caller needs no whole
 * record.
 */
type Piece = Pick<RoleEquipInfo, 'getIntensifyScoreColorLight'>;

/** What a line says of an entry that hardening has opened. */
export function entryOf(entryId: number, equip: Piece) {
  // An id without a row does not fail: the attribute is then built from id 0 and value 0, and the
  // quality is 0.
  const row = dal.tploader.roleEquipAttributeTpl.getRoleEquipAttributeTpl(entryId);
  const { name, valueStr } = new AttrInfo(row?.attribute()?.id() ?? 0, row?.attribute()?.value() ?? 0);
  const quality = row?.quality() ?? 0;
  return { name, value: valueStr, quality, color: equip.getIntensifyScoreColorLight(quality) };
}

/**
 * Has the same fields as an open entry. The quality of 0 is a filler that the wide line does not
 * use, while the narrow one picks its dot by it.
 */
const lockedEntry = (value: string) => ({ name: Locale('equip_info3'), value, quality: 0, color: LOCKED });

/**
 * Name and value always share one colour, whether it comes from the quality or from the lock.
 */
function write(nameLabel: Label, valueLabel: Label, { name, value, color }: ReturnType<typeof entryOf>): void {
  nameLabel.text = name;
  valueLabel.text = value;
  nameLabel.color = valueLabel.color = color;
}

/** An entry with the seal of its quality, or a lock and the level that opens it. */
export class EquipHardeningAttrItem extends Component {
  lockIcon!: Sprite;
  quality!: Sprite;
  attrType!: Label;
  attrVal!: Label;

  /**
   * The first number has two meanings: with isLocked it is the level that opens the entry,
   * otherwise the id of the entry. Passing an id for a locked line would show that id as the
   * level.
   */
  updateView(entryIdOrLevel: number, equip: Piece, isLocked: boolean): void {
    const entry = isLocked ? lockedEntry(LocaleFormat('equip_info4', entryIdOrLevel)) : entryOf(entryIdOrLevel, equip);
    // Lock and seal take turns in the same place of the row, so exactly one of them is active
    // after an update.
    this.lockIcon.node.active = isLocked;
    this.quality.node.active = !isLocked;
    // A locked line has no quality to show, so its hidden seal keeps the path it had.
    if (!isLocked) this.quality.path = PathConfig.Img_RoleEquip_HardeningAttrScore.setValues(entry.quality);
    write(this.attrType, this.attrVal, entry);
  }
}

export const equipHardeningAttrItem = prefab(EquipHardeningAttrItem, f => (
  <Row gap={space.small} height={34} padding={[0, space.tight, 0, space.tight]}>
    <Sprite bind={f.lockIcon} path={piece.mark.lock} width={30} height={30} active={false} />
    <Sprite bind={f.quality} width={30} height={30} />
    <Text bind={f.attrType} grow={1} />
    <Text bind={f.attrVal} bold={true} />
  </Row>
));

/** The narrow one: a dot for the quality, and no level while it is locked. */
export class EquipBaseHardeningAttrItem extends Component {
  iconDian!: Sprite;
  attrType!: Label;
  attrValue!: Label;

  /**
   * The id is not used while the entry is locked, as neither it nor a level is shown then.
   */
  updateView(entryId: number, equip: Piece, isLocked: boolean): void {
    const entry = isLocked ? lockedEntry('') : entryOf(entryId, equip);
    this.iconDian.path = PathConfig.Img_RoleEquip_HardeningAttrDian.setValues(entry.quality);
    // Set on each update and not only for a lock, so that a line whose entry has opened loses its
    // gray again.
    this.iconDian.node.grayscale = isLocked;
    write(this.attrType, this.attrValue, entry);
  }
}

export const equipBaseHardeningAttrItem = prefab(EquipBaseHardeningAttrItem, f => (
  <Row gap={space.tight} padding={[0, space.tight, 0, space.tight]}>
    <Sprite bind={f.iconDian} width={18} height={18} />
    <Text bind={f.attrType} size="small" grow={1} />
    <Text bind={f.attrValue} size="small" bold={true} />
  </Row>
));
