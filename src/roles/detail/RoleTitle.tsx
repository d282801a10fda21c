import { getCommonQualityColor } from '#art/roleColors';
import { space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Column, Component, type Label, prefab, Row, Sprite } from '#engine';
import { EGeniusType } from '#enums';
import { IconText } from '#ui/items/icon/parts';
import { MeskButton } from '#ui/kit/button';
import { Title } from '#ui/kit/look';
import type { RoleInfo } from '../records';
import { art } from './art';

const NAME_COLORS: Record<EGeniusType, readonly [fill: number, edge: number]> = {
  [EGeniusType.NONE]: [0xdee0e6, 0x434752],
  [EGeniusType.BING]: [0x77e37e, 0x355e23],
  [EGeniusType.YI]: [0x9ecbff, 0x232c5e],
  [EGeniusType.JIA]: [0xd38fff, 0x4d235e],
  [EGeniusType.CHAO_JIA]: [0xffd282, 0x5e3723],
  [EGeniusType.CHAO_CHAO_JIA]: [0xffc2e7, 0xc52daa],
};

/** Name, genius, quality, camp and outline. Its holder answers "BtnQuality", "BtnCamp" and "BtnOutline". */
export class RoleTitle extends Component {
  nameLabel!: Label;
  geniusIcon!: Sprite;
  qualityIcon!: I18nSprite;
  qualityLabel!: Label;
  campIcon!: I18nSprite;
  outlineIcon!: Sprite;

  updateView({ name, genius, quality, qualityName, camp, outline }: RoleInfo): void {
    const { nameLabel, qualityLabel } = this;
    nameLabel.text = name;
    [nameLabel.color, nameLabel.outlineColor] = NAME_COLORS[genius];
    qualityLabel.text = qualityName;
    qualityLabel.color = getCommonQualityColor(quality, { isOutline: true });
    qualityLabel.outlineColor = getCommonQualityColor(quality, { isOutline: true, isDarkColor: true });
    this.geniusIcon.path = PathConfig.Img_geniusIcon.setValues(genius);
    this.qualityIcon.pathKey = PathConfig.Img_Quality.setValues(quality);
    this.campIcon.pathKey = PathConfig.Img_campIcon.setValues(camp);
    this.outlineIcon.path = PathConfig.Img_outlineIcon.setValues(outline);
  }
}

export const roleTitle = prefab(RoleTitle, f => (
  <Column gap={2} align="center">
    <Row gap={space.small} height={58}>
      <Title name="name" bind={f.nameLabel} fontSize={42} outlineWidth={5} wrap={false} />
      <Sprite bind={f.geniusIcon} height={32} />
    </Row>
    <Row gap={space.small}>
      <Sprite name="BtnOutline" bind={f.outlineIcon} width={48} height={48} add={<MeskButton />} />
      <Row
        name="BtnQuality"
        height={48}
        gap={space.tight}
        padding={[0, 20, 0, 12]}
        add={[<Sprite picture={art.plate()} />, <MeskButton />]}
      >
        <I18nSprite bind={f.qualityIcon} width={38} height={38} />
        <IconText bind={f.qualityLabel} fontSize={24} outlineWidth={2} />
      </Row>
      <I18nSprite name="BtnCamp" bind={f.campIcon} width={48} height={48} add={<MeskButton />} />
    </Row>
  </Column>
));
