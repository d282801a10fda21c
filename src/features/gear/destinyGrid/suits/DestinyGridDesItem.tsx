import { space, textSize } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { RemoveRichTextColorTag } from '#core/text/richText';
import { Column, Component, type Label, prefab, RichText, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import type { RoleInfo } from '#roles/records';
import { Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';

const ACTIVE = 0xffeb58;
const INACTIVE = 0xa2a2a2;

export const openSuitTips = (suit: tpl.DestinyGridSuitTpl, roleInfo: RoleInfo) =>
  WindowKit.instance.OpenWindow(EWindowType.DESTINY_GRID_SUIT_TIPS, { id: suit.id(), roleInfo });

/** One level of a suit, and how far a role is from it; on dark silk. */
export class DestinyGridDesItem extends Component {
  ImgLevel!: Sprite;
  LabelName!: Label;
  LabelDes!: RichText;

  updateView(suit: tpl.DestinyGridSuitTpl, isActive: boolean, role: RoleInfo): void {
    const { destinyGrid } = dal;
    const stars = destinyGrid.getStarLevelByQuality(suit.quality());
    const worn = destinyGrid.getGridNumBySuitAndQuality(suit.suitId(), suit.quality(), role);
    this.ImgLevel.path = PathConfig.Img_detinyGrid_suit_level.setValues(suit.level());
    this.LabelName.text = LocaleFormat('ming.ge.v2.text.1', stars, Math.min(worn, suit.number()), suit.number());
    this.LabelDes.text = RemoveRichTextColorTag(LocaleDesc(suit.des()));
    this.LabelName.color = this.LabelDes.color = isActive ? ACTIVE : INACTIVE;
  }
}

export const destinyGridDesItem = prefab(DestinyGridDesItem, f => (
  <Column gap={2}>
    <Row gap={space.tight}>
      <Sprite bind={f.ImgLevel} height={26} />
      <Text bind={f.LabelName} size="small" bold={true} wrap={false} />
    </Row>
    <RichText bind={f.LabelDes} fontSize={textSize.small} />
  </Column>
));
