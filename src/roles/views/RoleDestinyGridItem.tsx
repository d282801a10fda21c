import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Component, type Label, type Layout, type Node, prefab, Row, Sprite } from '#engine';
import { ERoleOpenType } from '#enums';
import { IconText } from '#ui/items/icon/parts';
import { Badge, Title } from '#ui/kit/look';
import type { DestinyGridInfo, RoleInfo } from '../records';
import { hasFreeGrid } from '../upgrades';
import { art } from './art';

const MOST_STARS = 5;
/** More stars than these move closer together. */
const LOOSE_STARS = 4;
const TIGHT_GAP = -3;

/** One of the six places of a role's destiny grids. */
export class RoleDestinyGridItem extends Component {
  Bg!: Sprite;
  icon!: Sprite;
  LabelWord!: Label;
  LabelLevel!: Label;
  awakenLevelLabel!: Label;
  StarBox!: Layout;
  /** Shines while the grid's suit is active. */
  suitGlow!: Node;
  redPointIcon!: Node;

  updateView(pos: number, grid?: DestinyGridInfo, role?: RoleInfo, openType?: ERoleOpenType): void {
    const { destinyGrid } = dal;
    this.Bg.path = PathConfig.Img_destinyGrid_Bg.setValues(grid?.quality ?? 0);
    this.Bg.node.angle = destinyGrid.getAngleByPos(pos);
    this.icon.path = grid ? PathConfig.Img_destinyGrid_Icon.setValues(grid.itemTpl?.display() ?? 0) : '';
    this.LabelWord.text = grid ? '' : destinyGrid.getWordByPos(pos);
    this.showGrowth(grid?.isStrategy ? undefined : grid);
    this.suitGlow.active = !!grid && destinyGrid.getMeIsActive(grid.destinyGridTpl.suitId(), grid.quality, role ?? 0);
    this.redPointIcon.active = !grid && !!role && openType !== ERoleOpenType.OTHER && hasFreeGrid(role, pos);
  }

  private showGrowth(grid: DestinyGridInfo | undefined): void {
    this.LabelLevel.text = grid ? `+${grid.level}` : '';
    const stars = grid?.getStarNumByQuality() ?? 0;
    this.StarBox.gap = stars > LOOSE_STARS ? TIGHT_GAP : 0;
    for (const [i, star] of this.StarBox.node.children.entries()) star.active = i < stars;
    const awakenLevel = grid?.awakenLevel ?? 0;
    this.awakenLevelLabel.node.active = awakenLevel > 0;
    this.awakenLevelLabel.text = LocaleFormat('destinyGrid.awaken.level', awakenLevel);
  }
}

const SIDE = 100;

export const roleDestinyGridItem = prefab(RoleDestinyGridItem, f => (
  <Box width={SIDE} height={SIDE}>
    <Sprite bindNode={f.suitGlow} picture={art.halo()} width={SIDE + 20} active={false} />
    <Sprite bind={f.Bg} width={SIDE} height={SIDE} />
    <Sprite bind={f.icon} width={64} height={64} />
    <Title bind={f.LabelWord} fontSize={36} tone="white" opacity={200} />
    <IconText bind={f.LabelLevel} fontSize={18} x={26} y={30} />
    <IconText bind={f.awakenLevelLabel} fontSize={16} color={color.goldLight} y={-16} active={false} />
    <Row bind={f.StarBox} y={-36}>
      {Array.from({ length: MOST_STARS }, () => (
        <Sprite path={piece.mark.star} width={19} active={false} />
      ))}
    </Row>
    <Badge bindNode={f.redPointIcon} right={6} top={6} active={false} />
  </Box>
));
