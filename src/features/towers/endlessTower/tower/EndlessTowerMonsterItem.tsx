import { glyphPicture } from '#art/glyphPicture';
import { piece } from '#art/pieces';
import { color } from '#art/theme';
import type { tpl } from '#config/schema';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Box, Button, Component, type Label, type Node, prefab, Row, Shapes, Sprite, type Tween, tween } from '#engine';
import { EEndlessTowerLayerType as Kind, EEndlessTowerLayerSignType as Sign } from '#enums';
import { Alert } from '#ui/kit/alert';
import { SuperSpineKit } from '#ui/kit/effect';
import { outlined, Tag, Text, Title } from '#ui/kit/look';
import { showNpcFigure } from '../../shared/npcFigure';
import { art, STOREY } from '../art';
import { EEndlessTowerSignLockState, type LayerLock } from '../rules';
import { effectOf, nameOf, npcOn, showThingOf } from './layerLook';
import { lockText, takeLayer } from './takeLayer';

const BOSS_POWER = 0xff828b;
const PULSE = { seconds: 0.8, opacity: 90 };
const STAMP = { seconds: 0.25, scale: 2.4 };

/** One storey: what it holds, and whether it is won, open or locked. */
export class EndlessTowerMonsterItem extends Component {
  button!: Button;
  room!: Sprite;
  placeLabel!: Label;
  showNode!: Node;
  roleSpineKit!: SuperSpineKit;
  propIcon!: Sprite;
  propNumLabel!: Label;
  nameTag!: Node;
  propNameLabel!: Label;
  signIcon!: Node;
  powerLabel!: Label;
  winMark!: Node;
  lockGrayBg!: Node;
  selectFrame!: Node;
  private _tpl: tpl.EndlessTowerTpl | undefined;
  private _isWin = false;
  private _lockTips = '';
  private _pulse: Tween | undefined;

  /** It waits for a tap. */
  get isOpen(): boolean {
    return this._tpl !== undefined && !this._isWin && this._lockTips === '';
  }

  updateView(row: tpl.EndlessTowerTpl, isWin: boolean, lock: LayerLock): void {
    const isSameRow = row.id() === this._tpl?.id();
    if (!isSameRow) this.updateTpl(row);
    if (isSameRow && isWin && !this._isWin) this.stamp();
    this._isWin = isWin;
    this._lockTips = isWin ? '' : lockText(lock);
    this.showNode.active = !isWin;
    this.winMark.active = isWin;
    this.lockGrayBg.active = this._lockTips !== '';
    this.showPulse(this.isOpen && lock.state === EEndlessTowerSignLockState.SELECT);
  }

  /** For a storey that the tables lack. */
  clear(): void {
    this._tpl = undefined;
    this._isWin = false;
    this._lockTips = '';
    this.room.picture = art.storey(false);
    this.placeLabel.text = '';
    for (const part of [this.showNode, this.winMark, this.lockGrayBg]) part.active = false;
    this.showPulse(false);
  }

  protected override onLoad(): void {
    this.button.onClick = () => {
      if (this._lockTips) Alert.show(this._lockTips);
      else if (this._tpl && !this._isWin) takeLayer(this._tpl);
    };
  }

  private updateTpl(row: tpl.EndlessTowerTpl): void {
    const isBoss = row.layerSign() === Sign.BOSS;
    const amount = row.reward()?.num() ?? 0;
    this._tpl = row;
    this.room.picture = art.storey(isBoss);
    this.placeLabel.text = String(row.showLayer());
    this.signIcon.active = isBoss;
    this.powerLabel.text = isBoss ? FormatCommonNum(row.monsterPower()) : effectOf(row);
    this.powerLabel.color = isBoss ? BOSS_POWER : color.jadeBright;
    this.propNumLabel.text = amount > 0 ? FormatCommonNum(amount) : '';
    this.nameTag.active = row.layerType() === Kind.RECRUIT;
    if (this.nameTag.active) this.propNameLabel.text = nameOf(row);
    showThingOf(row, this.propIcon);
    showNpcFigure(this.roleSpineKit, npcOn(row));
  }

  private stamp(): void {
    this.winMark.scale = STAMP.scale;
    tween(this.winMark).to(STAMP.seconds, { scale: 1 }, 'backOut').start();
  }

  private showPulse(isOn: boolean): void {
    const { selectFrame } = this;
    selectFrame.active = this.isOpen;
    if (isOn === (this._pulse !== undefined)) return;
    this._pulse?.stop();
    this._pulse = undefined;
    selectFrame.opacity = 255;
    if (!isOn) return;
    const beat = tween(selectFrame).to(PULSE.seconds, { opacity: PULSE.opacity }).to(PULSE.seconds, { opacity: 255 });
    this._pulse = beat.repeat().start();
  }
}

const ROOM = { width: 262, height: 66, y: -6 };

export const monsterItem = prefab(EndlessTowerMonsterItem, f => (
  <Box {...STOREY} add={<Button bind={f.button} pressedScale={1} />}>
    <Sprite bind={f.room} {...STOREY} />
    <Shapes
      name="Lock"
      bindNode={f.lockGrayBg}
      shapes={[{ kind: 'box', fill: color.nightDeep, fillOpacity: 0.6 }]}
      {...ROOM}
    >
      <Sprite path={piece.mark.lock_gold} width={30} height={34} x={-84} />
    </Shapes>
    <Box bindNode={f.showNode} width={0} height={0}>
      <SuperSpineKit bind={f.roleSpineKit} floating={true} x={-14} y={-38} scale={0.27} />
      <Sprite bind={f.propIcon} width={62} height={62} x={-14} y={-7} />
      <Text bind={f.propNumLabel} size="tiny" tone="white" x={4} y={-28} {...outlined} />
      <Tag bindNode={f.nameTag} bindText={f.propNameLabel} x={74} y={10} />
      <Tag bindNode={f.signIcon} text="#endlessTower.boss" x={74} y={10} />
      <Text name="Power" bind={f.powerLabel} bold={true} x={74} y={-20} {...outlined} />
    </Box>
    <Row name="Won" bindNode={f.winMark} y={-6} angle={-6}>
      <Sprite picture={glyphPicture('flag')} width={46} height={46} />
      <Title text="#endlessTower.won" size="heading" color={color.cinnabarDeep} wrap={false} />
    </Row>
    <Shapes
      bindNode={f.selectFrame}
      shapes={[{ kind: 'box', radius: 4, stroke: 0xfff3a0, strokeWidth: 4 }]}
      {...ROOM}
    />
    <Text bind={f.placeLabel} size="small" tone="light" bold={true} x={-136} y={-8} {...outlined} />
  </Box>
));
