import { color } from '#art/theme';
import type { RoleEquipIconOptions } from '#config/values';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Component, type Label, Nested, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import type { RoleEquipInfo } from '#roles/records';
import { largeThing } from '#ui/items/icon/index';
import { CostRow, Tag, Title } from '#ui/kit/look';
import { type RoleHead, roleHead } from '#ui/people/RoleHead';
import { art } from '../art/pictures';

/** The finer a piece, the larger it is. */
const sideOf = (quality: number): number => 216 + 7 * quality;
/** A drawing leaves this share of its side free below the thing. */
const FREE = 0.12;
const AWAKENED = 0xffc9f4;

/** A piece of equipment by itself: it stands on the node, in the light of its quality. */
export class LargePiece extends Component {
  light!: Sprite;
  shadow!: Node;
  picture!: Sprite;
  marks!: Node;
  grades!: Node;
  level!: Label;
  awakening!: Label;
  campIcon!: Sprite;
  wearer!: RoleHead;
  preview!: Node;

  updateView(piece: RoleEquipInfo, { showHead = false, isUpgradePreview = false }: RoleEquipIconOptions = {}): void {
    const { quality, level, awakenLevel, camp, roleId } = piece;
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
    this.grades.active = level > 0 || awakenLevel > 0;
    this.level.node.active = level > 0;
    this.level.text = `+${level}`;
    this.awakening.node.active = awakenLevel > 0;
    this.awakening.text = LocaleFormat('icon.awaken', awakenLevel);
    this.campIcon.node.active = camp > 0;
    if (camp > 0) this.campIcon.path = PathConfig.Img_campIcon.setValues(camp);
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
      <CostRow bindNode={f.grades} height={44} padding={[0, 16, 2, 16]}>
        <Title bind={f.level} fontSize={32} tone="light" wrap={false} />
        <Title bind={f.awakening} fontSize={26} color={AWAKENED} wrap={false} />
      </CostRow>
      <Sprite bind={f.campIcon} width={40} height={40} />
      <Box width={64} height={64}>
        <Nested of={roleHead} bind={f.wearer} scale={1.5} />
      </Box>
    </Row>
    <Box width={0} height={0} y={-20} scale={1.5}>
      <Tag bindNode={f.preview} text="#icon.preview" active={false} />
    </Box>
  </Box>
));
