import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { type Node, prefab, RichText, Row, Sprite } from '#engine';
import { Badge, GlyphButton } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { openPool, towerRoundText } from '../recruit/openPool';
import { EEndlessType } from '../rules';
import { conditionText } from './takeLayer';

/** What the grade still asks for, or else the next recruit; and the way to both pools. */
export class EndlessTowerRankTopItem extends UIBasePanel {
  tipsLabel!: RichText;
  towerDot!: Node;
  recruitDot!: Node;

  updateView(): void {
    this.tipsLabel.text = conditionText() || towerRoundText();
    this.towerDot.active = dal.endlessTower.hasRound(EEndlessType.TOWER);
    this.recruitDot.active = dal.endlessTower.hasRound(EEndlessType.RECRUIT);
  }

  onClick_BtnTowerRecruit(): void {
    openPool(EEndlessType.TOWER);
  }

  onClick_BtnRecruit(): void {
    openPool(EEndlessType.RECRUIT);
  }
}

export const topItem = prefab(EndlessTowerRankTopItem, f => (
  <Row width={432} height={100} gap={space.small} padding={[0, 18, 10, 22]} add={<Sprite path={piece.panel.tips} />}>
    <RichText name="Tips" bind={f.tipsLabel} fontSize={textSize.small} color={color.paper} grow={1} />
    <GlyphButton name="BtnTowerRecruit" glyph="letter" text="#endlessTower.recruit.title">
      <Badge bindNode={f.towerDot} />
    </GlyphButton>
    <GlyphButton name="BtnRecruit" glyph="cycle" text="#endlessTower.unlimited.title">
      <Badge bindNode={f.recruitDot} />
    </GlyphButton>
  </Row>
));
