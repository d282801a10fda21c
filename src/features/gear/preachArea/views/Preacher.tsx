import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Component, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import type { RoleInfo } from '#roles/records';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { Text } from '#ui/kit/look';
import { art } from '../art';

/** A lotus, and who preaches on it, with the feet at the node. */
export class Preacher extends Component {
  PanelRole!: RolePaintingSpine;
  ImgDiLv!: Node;
  ImgZy!: I18nSprite;
  LabelLevel!: Label;

  show(role: RoleInfo | undefined): void {
    this.PanelRole.node.active = this.ImgDiLv.active = role !== undefined;
    if (!role) return;
    this.PanelRole.updateSpine(role.id, 'stand');
    this.ImgZy.pathKey = PathConfig.Img_campIcon.setValues(role.camp);
    this.LabelLevel.text = LocaleFormat('common_LV', role.level);
  }
}

export const preacher = prefab(Preacher, f => (
  <Box width={0} height={0}>
    <Sprite picture={art.seat()} y={-12} />
    <Nested of={rolePaintingSpine} bind={f.PanelRole} scale={0.66} />
    <Row
      bindNode={f.ImgDiLv}
      y={-42}
      height={30}
      gap={space.tight}
      padding={[0, 12, 0, 2]}
      add={<Sprite path={piece.mark.level} />}
    >
      <I18nSprite bind={f.ImgZy} width={30} height={30} />
      <Text bind={f.LabelLevel} size="small" tone="white" bold={true} wrap={false} />
    </Row>
  </Box>
));
