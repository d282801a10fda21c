import { piece } from '#art/pieces';
import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc } from '#core/text/Locale';
import { Column, type Label, type Node, prefab, Sprite } from '#engine';
import { ChoiceItem } from '#ui/kit/list';
import { ListRow, Text, Title } from '#ui/kit/look';

/** The first row of a suit, or nothing for all suits. */
export type SuitEntry = tpl.DestinyGridSuitTpl | undefined;

/** A suit and what it is good for. The list's parameter is the selected suit. */
export class DestinyGridSuitSelectItem extends ChoiceItem<SuitEntry, number> {
  Bg!: Sprite;
  allSuits!: Node;
  icon!: Sprite;
  about!: Node;
  LabelName!: Label;
  LabelDes!: Label;

  override OnInitItem(suits: readonly SuitEntry[], selectedId: number): void {
    const suit = suits[this._index];
    this.Bg.path = (suit?.suitId() ?? 0) === selectedId ? piece.row.selected : piece.row.plain;
    this.allSuits.active = !suit;
    this.icon.node.active = this.about.active = suit !== undefined;
    if (!suit) return;
    this.icon.path = PathConfig.Img_destinyGrid_Btn.setValues(suit.suitId());
    this.LabelName.text = LocaleDesc(suit.suitName());
    this.LabelDes.text = LocaleDesc(suit.des1());
  }
}

export const SUIT_CELL_WIDTH = 540;

export const suitCell = prefab(DestinyGridSuitSelectItem, f => (
  <ListRow bindGround={f.Bg} width={SUIT_CELL_WIDTH} height={86} gap={space.small}>
    <Title bindNode={f.allSuits} text="#destinyGrid.allSuits" size="heading" tone="gold" align="center" grow={1} />
    <Sprite bind={f.icon} width={60} height={60} />
    <Column bindNode={f.about} grow={1}>
      <Text bind={f.LabelName} bold={true} />
      <Text bind={f.LabelDes} size="small" tone="soft" wrap={false} overflow="shrink" />
    </Column>
  </ListRow>
));
