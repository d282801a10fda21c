import { color } from '#art/theme';
import type { BattleBuffState } from '#battle/sim/BattleActionInfo';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Component, Label, prefab, Sprite } from '#engine';
import { Point } from '../Point';
import type { BuffIcon, StartAttr } from './FighterBuffs';

const SIZE = 22;
const ID_LINE = { first: 16, step: 15 };

/** The small icon of a buff, or of an attribute that the opening has changed. */
export class BattleBuffItem extends Component {
  icon!: Sprite;
  label!: Label;
  /** For developers. */
  idLabel!: Label;

  updateView(entry: BuffIcon, index: number): void {
    this.idLabel.node.active = dal.battle.switches.IsShowAllBuffIconId;
    this.idLabel.node.y = ID_LINE.first + ID_LINE.step * index;
    if ('attrInfo' in entry) this.showAttribute(entry.attrInfo);
    else this.showBuff(entry.buffInfo);
  }

  private showAttribute({ attrInfo: { id, value }, spellId, mergeNumber }: StartAttr): void {
    this.draw(id, value > 0, mergeNumber > 1 ? mergeNumber : 0);
    this.idLabel.text = `${id}<<${spellId}`;
  }

  private showBuff({ buffId, num, value }: BattleBuffState): void {
    const row = dal.tploader.buffTpl.getBuffTpl(buffId);
    if (!row) return;
    this.draw(row.iconId(), row.goodBuff(), dal.battle.checkKillValueBuff(buffId) ? value : num);
    this.idLabel.text = String(buffId);
  }

  private draw(iconId: number, isGood: boolean, count: number): void {
    this.icon.path = PathConfig.Img_Buff_Icon.setValues(`${iconId}_${Number(isGood)}`);
    this.label.text = count > 0 ? String(count) : '';
  }
}

const writing = { fontSize: 12, bold: true, color: color.white, outlineColor: color.ink, outlineWidth: 2, wrap: false };

export const battleBuffItem = prefab(BattleBuffItem, f => (
  <Point>
    <Sprite bind={f.icon} width={SIZE} height={SIZE} />
    <Label bind={f.label} {...writing} fontSize={15} anchorX={1} x={13} y={-6} />
    <Label bind={f.idLabel} {...writing} active={false} />
  </Point>
));
