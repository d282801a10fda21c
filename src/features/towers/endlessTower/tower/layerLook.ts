import { glyphPicture } from '#art/glyphPicture';
import type { tpl } from '#config/schema';
import { PathConfig } from '#core/PathConfig';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale, LocaleDesc } from '#core/text/Locale';
import type { Sprite } from '#engine';
import {
  EEndlessTowerLayerType as Kind,
  EEndlessTowerOperationType as Operation,
  EEndlessTowerLayerSignType as Sign,
} from '#enums';
import { WHOLE } from '#roles/rules/sums';
import { iconOf, pictureOf } from '#ui/items/icon';

type Layer = tpl.EndlessTowerTpl;

const isGate = (row: Layer) => row.layerType() === Kind.BATTLE && row.layerSign() === Sign.INIT;

/** Shows the thing that lies on a layer; hides the sprite where somebody stands there instead. */
export function showThingOf(row: Layer, sprite: Sprite): void {
  const prize = row.reward();
  sprite.node.active = true;
  if (isGate(row)) sprite.picture = glyphPicture('gate', 'cinnabar');
  else if (row.layerType() === Kind.BUFF) sprite.picture = glyphPicture('aura', 'jade');
  else if (row.layerType() === Kind.LUCKY) sprite.picture = glyphPicture('stars', 'violet');
  else if (prize) sprite.path = pictureOf(iconOf(prize));
  else if (row.image() > 0) sprite.path = PathConfig.Img_ItemIcon.setValues(row.image());
  else sprite.node.active = false;
}

/** Who stands on a layer: the enemies' leader, or the first who offers to come along. 0 for nobody. */
export function npcOn(row: Layer): number {
  if (row.layerType() === Kind.RECRUIT) return row.monster(0) ?? 0;
  return row.layerType() === Kind.BATTLE && !isGate(row) ? (row.monster(row.bossIndex() - 1) ?? 0) : 0;
}

export function nameOf(row: Layer): string {
  if (row.layerType() === Kind.EQUIP) return LocaleDesc(row.des());
  return Locale(`endlessTower.layer.type.${row.layerType()}`);
}

/** What a layer does to the tower power: "+120", "×1.05". */
export function effectOf(row: Layer, format: (amount: number) => string = FormatCommonNum): string {
  const isFactor = [Operation.MULTIPLY, Operation.DIVIDE].includes(row.operation());
  const value = isFactor ? String(row.attrPower() / WHOLE) : format(row.attrPower());
  return Locale(`endlessTower.operationType.${row.operation()}`) + value;
}
