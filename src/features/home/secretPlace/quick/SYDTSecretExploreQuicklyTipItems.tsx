import { color, textSize } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { marked } from '#core/text/richText';
import { getRoleQualityName } from '#core/text/roleNames';
import { Component, prefab, RichText, Row } from '#engine';
import type { EQualityType } from '#enums';

const COLORS = { more: '#E72934', even: '#0B8DDD', less: '#0C9556' };

function signText(addition: number): string {
  if (addition < 0) return `<color=${COLORS.less}>${addition / 100}%</color>`;
  return `<color=${addition > 0 ? COLORS.more : COLORS.even}>+${addition / 100}%</color>`;
}

/** What a role of one quality adds on a map. */
export class SYDTSecretExploreQuicklyTipItems extends Component {
  qualityIcon!: I18nSprite;
  qualityTip!: RichText;

  updateView(mapId: number, quality: EQualityType): void {
    const { current } = dal.secretPlace.calculateSecretAddition(mapId, quality);
    const name = getRoleQualityName(quality);
    this.qualityTip.text = LocaleFormat('home.secret.area.text.33', name, marked(signText(current)));
    this.qualityIcon.pathKey = PathConfig.Img_Quality.setValues(quality);
  }
}

export const tipItem = prefab(SYDTSecretExploreQuicklyTipItems, f => (
  <Row width={135} height={24} gap={4}>
    <I18nSprite bind={f.qualityIcon} width={22} height={22} />
    <RichText bind={f.qualityTip} fontSize={textSize.tiny} color={color.ink} />
  </Row>
));
