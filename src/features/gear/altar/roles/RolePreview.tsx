import { space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, type Label, Nested, prefab, Row } from '#engine';
import type { RoleInfo } from '#roles/records';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views';
import { outlined, Title } from '#ui/kit/look';

/** The role that has stepped up to the cauldron, with its feet at the node. */
export class RolePreview extends Component {
  roleSpine!: RolePaintingSpine;
  LabelName!: Label;
  ImgQuality!: I18nSprite;
  ImgZy!: I18nSprite;
  ImgZhiYe!: I18nSprite;

  show(role: RoleInfo | undefined): void {
    this.node.active = role !== undefined;
    if (!role) return;
    this.LabelName.text = role.name;
    this.ImgQuality.pathKey = PathConfig.Img_Quality.setValues(role.quality);
    this.ImgZy.pathKey = PathConfig.Img_campIcon.setValues(role.camp);
    this.ImgZhiYe.pathKey = PathConfig.Img_outlineIcon.setValues(role.outline);
    this.roleSpine.updateSpine(role.id, 'stand');
  }
}

const SEAL = { width: 34, height: 34 };

export const rolePreview = prefab(RolePreview, f => (
  <Box width={0} height={0}>
    <Nested of={rolePaintingSpine} bind={f.roleSpine} scaleX={-0.78} scaleY={0.78} />
    <I18nSprite bind={f.ImgQuality} x={-92} y={160} height={48} />
    <Row y={216} gap={space.tight}>
      <I18nSprite bind={f.ImgZy} {...SEAL} />
      <I18nSprite bind={f.ImgZhiYe} {...SEAL} />
      <Title bind={f.LabelName} size="heading" tone="light" {...outlined} />
    </Row>
  </Box>
));
