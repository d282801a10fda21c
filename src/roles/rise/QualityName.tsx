import { getCommonQualityColor } from '#art/roleColors';
import { space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { getRoleQualityName } from '#core/text/roleNames';
import { Component, type Label, prefab, Row } from '#engine';
import type { EQualityType } from '#enums';
import { Title } from '#ui/kit/look';

/** A quality's seal and its name, in its colours. */
export class QualityName extends Component {
  seal!: I18nSprite;
  label!: Label;

  updateView(quality: EQualityType): void {
    this.seal.pathKey = PathConfig.Img_Quality.setValues(quality);
    this.label.text = getRoleQualityName(quality);
    this.label.color = getCommonQualityColor(quality, { isOutline: true });
    this.label.outlineColor = getCommonQualityColor(quality, { isOutline: true, isDarkColor: true });
  }
}

export const qualityName = prefab(QualityName, f => (
  <Row gap={space.tight} justify="center">
    <I18nSprite bind={f.seal} width={44} height={44} />
    <Title bind={f.label} size="heading" outlineWidth={5} wrap={false} />
  </Row>
));
