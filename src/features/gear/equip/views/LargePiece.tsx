import { color } from '#art/theme';
import type { RoleEquipIconOptions } from '#config/values';
import { Box, Component, Nested, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import type { RoleEquipInfo } from '#roles/records';
import { largeThing } from '#ui/items/icon';
import { Tag } from '#ui/kit/look';
import { type RoleHead, roleHead } from '#ui/people/RoleHead';
import { art } from '../art/pictures';
import { largeMarks, type PieceMarks } from './PieceMarks';

/** The finer a piece, the larger it is. */
const sideOf = (quality: number): number => 216 + 7 * quality;
/** A drawing leaves this share of its side free below the thing. */
const FREE = 0.12;

/** A piece of equipment by itself: it stands on the node, in the light of its quality. */
export class LargePiece extends Component {
  light!: Sprite;
  shadow!: Node;
  picture!: Sprite;
  marks!: Node;
  grades!: PieceMarks;
  wearer!: RoleHead;
  preview!: Node;

  updateView(piece: RoleEquipInfo, { showHead = false, isUpgradePreview = false }: RoleEquipIconOptions = {}): void {
    const { quality, roleId } = piece;
    const side = sideOf(quality);
    const y = side * (0.5 - FREE);
    this.picture.picture = largeThing(piece.tpl?.display() ?? 0);
    this.light.picture = art.light(quality);
    for (const [{ node }, scale] of [[this.picture, 1] as const, [this.light, 1.5] as const]) {
      node.setSize(side * scale, side * scale);
      node.y = y;
    }
    this.shadow.scaleX = side / 216;
    this.marks.x = side * 0.42;
    this.grades.updateView(piece);
    const isWorn = showHead && roleId > 0;
    this.wearer.node.parent!.active = isWorn;
    if (isWorn) this.wearer.updateView(roleId);
    this.preview.active = isUpgradePreview;
  }
}

export const largePiece = prefab(LargePiece, f => (
  <Box width={0} height={0}>
    <Sprite bind={f.light} />
    <Shapes
      bindNode={f.shadow}
      shapes={[{ kind: 'oval', fill: color.nightDeep, fillOpacity: 0.45 }]}
      width={170}
      height={20}
      y={2}
    />
    <Sprite bind={f.picture} />
    <Row bindNode={f.marks} y={26} gap={8}>
      <Nested of={largeMarks} bind={f.grades} />
      <Box width={64} height={64}>
        <Nested of={roleHead} bind={f.wearer} scale={1.5} />
      </Box>
    </Row>
    <Box width={0} height={0} y={-20} scale={1.5}>
      <Tag bindNode={f.preview} text="#icon.preview" active={false} />
    </Box>
  </Box>
));
