import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import type { RoleEquipInfo } from '#roles/records';
import { CostRow, Title } from '#ui/kit/look';

const AWAKENED = 0xffc9f4;

/** What has become of a piece: how far it was hardened and awakened, and its camp. */
export class PieceMarks extends Component {
  grades!: Node;
  level!: Label;
  awakening!: Label;
  campIcon!: Sprite;

  updateView({ level, awakenLevel, camp }: RoleEquipInfo): void {
    this.grades.active = level > 0 || awakenLevel > 0;
    this.level.node.active = level > 0;
    this.level.text = `+${level}`;
    this.awakening.node.active = awakenLevel > 0;
    this.awakening.text = LocaleFormat('icon.awaken', awakenLevel);
    this.campIcon.node.active = camp > 0;
    if (camp > 0) this.campIcon.path = PathConfig.Img_campIcon.setValues(camp);
  }
}

const marks = (height: number) =>
  prefab(PieceMarks, f => (
    <Row gap={8}>
      <CostRow bindNode={f.grades} height={height} padding={[0, height * 0.36, 2, height * 0.36]}>
        <Title bind={f.level} fontSize={height * 0.72} tone="light" wrap={false} />
        <Title bind={f.awakening} fontSize={height * 0.64} color={AWAKENED} wrap={false} />
      </CostRow>
      <Sprite bind={f.campIcon} width={height - 4} height={height - 4} />
    </Row>
  ));

/** Beside a large picture, and beside a name. */
export const largeMarks = marks(44);
export const smallMarks = marks(32);
