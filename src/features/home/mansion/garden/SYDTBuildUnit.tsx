import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { dal } from '#core/dal';
import { isDisconnected } from '#core/following';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Button, type Label, type Node, prefab, Row, Sprite, stopTweens, type Tween, tween } from '#engine';
import { EWindowType } from '#enums';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { LevelPlate } from '#ui/items/icon/parts';
import { Alert } from '#ui/kit/alert';
import { swing } from '#ui/kit/effect/swing';
import { Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { PLACE, places } from '../art/places';
import type { Tree } from '../Home';
import { LOCKED, mainLevelOpening, SPEED_UNIT, treeRow } from '../rules';
import { SYDTGetBuildUnityEffectConfig, treePicture } from '../SYDTConfig';
import { showEffect } from './PlaceUnit';

const FILL_SECONDS = 5;
const SWAY = { angle: 2, seconds: 2 } as const;

/** A plot with its tree, and the gauge of what hangs there. */
export class SYDTBuildUnit extends UIBasePanel {
  tree!: Sprite;
  barePlot!: Node;
  spKit!: Node;
  levelFlag!: Node;
  levelText!: Label;
  gauge!: Node;
  resNode!: Node;
  smallIcon!: ResourceSmallIcon;
  progress!: Sprite;
  resourceAmount!: Label;
  index = 0;
  /** What the last step grew beyond whole units; the next one takes it along. */
  private _rest = 0;
  private _fill: Tween | undefined;
  private _wobble: Tween | undefined;

  private get record(): Tree | undefined {
    return dal.home.getHomeBuildInfoForBuildID(this.index);
  }

  protected override start(): void {
    // Each at its own pace, or the whole garden would nod in step.
    swing(this.tree.node, SWAY.angle, SWAY.seconds + this.index / 10);
  }

  updateView(): void {
    const { record } = this;
    const isGrown = record !== undefined && record.lv > 0;
    this.tree.node.active = isGrown;
    this.barePlot.active = !isGrown;
    if (isGrown) this.tree.path = treePicture(record.buildId);
    if (isGrown !== this.spKit.active)
      showEffect(this.spKit, isGrown ? SYDTGetBuildUnityEffectConfig(record.buildId) : undefined);
    this.showStore();
  }

  onClick_BtnDrawRes(): void {
    dal.home.GetBuildStorageReward(this.index);
  }

  onClick_BtnTree(): void {
    const { record, index } = this;
    if (record && record.lv > LOCKED)
      WindowKit.instance.OpenWindow(EWindowType.SHUI_YUE_DONG_TIAN_BUILD_UPGRADE, record);
    else Alert.show(LocaleFormat('home_open_tip_4', mainLevelOpening(dal.tploader, index)));
  }

  private showStore(): void {
    const { record } = this;
    const row = record ? treeRow(dal.tploader, record) : null;
    this.levelFlag.active = this.gauge.active = row !== null;
    if (!record || !row) {
      this.stopFill();
      this.stopWobble();
      return;
    }
    this.levelText.text = LocaleFormat('role.lv', record.lv);
    this.smallIcon.showView(row.type()!.type(), row.type()!.id());
    this.resourceAmount.text = FormatResValue(record.num);
    if (record.num >= row.capacity()) this.showFull();
    else this.fill(row.speed(), row.capacity());
  }

  private showFull(): void {
    this.stopFill();
    this.progress.fillRange = 1;
    this._wobble ??= swing(this.resNode);
  }

  private fill(speed: number, capacity: number): void {
    this.stopWobble();
    if (this._fill || speed === 0) return;
    const grown = () => {
      this._fill = undefined;
      // The tree's record is lost with the connection. The next one brings it again, and growth goes on.
      if (isDisconnected()) return;
      // Read anew: a collect may have come meanwhile.
      const { record } = this;
      if (record) record.num = Math.min(record.num + this.grow(speed), capacity);
      this.showStore();
    };
    this.progress.fillRange = 0;
    this._fill = tween(this.progress).to(FILL_SECONDS, { fillRange: 1 }).call(grown).start();
  }

  /** The whole units of a step. */
  private grow(speed: number): number {
    const parts = this._rest + FILL_SECONDS * speed;
    this._rest = parts % SPEED_UNIT;
    return Math.floor(parts / SPEED_UNIT);
  }

  private stopFill(): void {
    stopTweens(this.progress);
    this._fill = undefined;
    this.progress.fillRange = 0;
  }

  private stopWobble(): void {
    this._wobble?.stop();
    this._wobble = undefined;
    this.resNode.angle = 0;
  }
}

export const buildUnit = prefab(SYDTBuildUnit, f => (
  <Box>
    <Sprite picture={places.isle(1)} width={140} height={90} anchorY={1} y={8} />
    <Sprite bind={f.tree} width={132} height={144} anchorY={0} y={-6} />
    <Sprite name="BarePlot" bindNode={f.barePlot} picture={places.sydt_img_suo_dk()} anchorY={0} y={-PLACE.foot} />
    <Box bindNode={f.spKit} active={false} />
    <Button name="BtnTree" width={120} height={120} y={66} />
    <LevelPlate name="Level" bindNode={f.levelFlag} bindLabel={f.levelText} x={46} y={16} />
    <Button name="BtnDrawRes" bindNode={f.gauge} width={132} height={56} y={-26}>
      <Row
        add={<Sprite path={piece.mark.time} />}
        left={24}
        right={0}
        height={32}
        padding={[0, 6, 2, 30]}
        justify="center"
      >
        <Text name="Stored" bind={f.resourceAmount} size="small" tone="white" bold={true} wrap={false} />
      </Row>
      <Box bindNode={f.resNode} width={56} height={56} left={0}>
        <Sprite path={piece.button.round} width={56} height={56} tint={color.inkFaint} />
        <Sprite
          bind={f.progress}
          path={piece.button.round}
          width={56}
          height={56}
          mode="filled"
          fillType="radial"
          fillStart={0.25}
          fillRange={0}
        />
        <SmallIcon bind={f.smallIcon} size={38} />
      </Box>
    </Button>
  </Box>
));
