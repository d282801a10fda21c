import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, type Label, Nested, type Node, prefab, Row, Sprite, tween } from '#engine';
import { Arrives, Celebration, Halo, Headline, swells } from '#ui/kit/celebration';
import { ESoundType } from '#ui/kit/ESoundType';
import { PrimaryButton, Title } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art, STOREY } from '../art';
import { type GradeBadge, gradeBadge } from './GradeBadge';

export interface UpgradeData {
  readonly level: number;
  /** Told the stars before the rise, where one is gained. */
  readonly startCallBack?: (star: number) => void;
  /** Told whether a star is to fly to the badge. */
  readonly endCallBack?: (showStar: boolean) => void;
}

const STOREYS = 9;
/** The tower is large here, and this number of its storeys are passed on the way up. */
const TOWER = { scale: 1.5, passed: 3, seconds: 1.4 };

/** Announces a new grade: the way goes up, past storey after storey. */
export class EndlessTowerUpgradeWindow extends UIBaseWindow<UpgradeData> {
  titleLabel!: Label;
  tower!: Node;
  badge!: GradeBadge;
  levelNameLabel!: Label;
  riseNode!: Node;
  fromLabel!: Label;
  toLabel!: Label;
  stars: Node[] = [];
  private _showStar = false;

  override onClose(): void {
    this.initData.endCallBack?.(this._showStar);
  }

  protected override initView(): void {
    const { level, startCallBack } = this.initData;
    tween(this.tower)
      .by(TOWER.seconds, { y: -TOWER.passed * STOREY.height * TOWER.scale }, 'cubicInOut')
      .start();
    const tower = dal.endlessTower;
    const grade = tower.getEndlessTowerLevelInfo(level);
    const byLayer = tower.isLayerNameShowLayer;
    playSound(ESoundType.GAINREWARDHIGH);
    this._showStar = !byLayer && grade.star > 1;
    this.badge.show(grade);
    this.levelNameLabel.node.active = !byLayer;
    this.levelNameLabel.text = tower.getEndlessTowerLevelName(grade.mainLevel, grade.subLevel);
    this.riseNode.active = byLayer || this._showStar;
    for (const star of this.stars) star.active = this._showStar;
    if (byLayer) {
      const firstLayer = (of: number) => LocaleFormat('endlessTower.layer2', tower.getEndlessTowerLayerNum(of, 0));
      this.showRise('endlessTower.upgrade.layer', firstLayer(level - 1), firstLayer(level));
    } else if (this._showStar) {
      this.showRise('endlessTower.upgrade.star', String(grade.star - 1), String(grade.star));
      startCallBack?.(grade.star - 1);
    } else {
      this.titleLabel.text = Locale('endlessTower.upgrade.level');
    }
  }

  private showRise(title: string, from: string, to: string): void {
    this.titleLabel.text = Locale(title);
    this.fromLabel.text = from;
    this.toLabel.text = to;
  }
}

export default prefab(EndlessTowerUpgradeWindow, f => (
  <Celebration
    ground={art.sky()}
    scene={[
      <Box bindNode={f.tower} width={0} height={0} y={-260}>
        {Array.from({ length: STOREYS }, (_, index) => (
          <Sprite picture={art.storey(false).scaled(TOWER.scale)} y={index * STOREY.height * TOWER.scale} />
        ))}
      </Box>,
      <Halo tint={color.nightDeep} size={560} />,
      <Arrives way={swells}>
        <Nested of={gradeBadge} bind={f.badge} scale={1.9} />
      </Arrives>,
    ]}
  >
    <Headline bindText={f.titleLabel} />
    <Title bind={f.levelNameLabel} tone="light" />
    <Row bindNode={f.riseNode} height={70} gap={space.small}>
      <Sprite bindNode={f.stars.each} path={piece.mark.star} width={36} height={36} />
      <Title bind={f.fromLabel} tone="white" wrap={false} />
      <Sprite path={piece.mark.next} />
      <Sprite bindNode={f.stars.each} path={piece.mark.star} width={36} height={36} />
      <Title bind={f.toLabel} tone="light" wrap={false} />
    </Row>
    <PrimaryButton name="BtnClose" text="#common.ok" />
  </Celebration>
));
