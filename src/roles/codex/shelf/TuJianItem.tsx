import type { tpl } from '#config/schema';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { getShowQuality } from '#core/util/quality';
import { Box, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import { EQualityType } from '#enums';
import { SpineKit } from '#ui/kit/effect';
import { RedDot, Text } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { TreeListContentItem } from '#ui/kit/tree';
import { CARD_HEIGHT, CARD_WIDTH, type CardFace, cardFace } from '../../views';
import { art } from '../art';
import { BOOK_HINT } from '../effects';
import { RoleBook } from '../RoleBook';

/** A role in the codex, framed by how far its book is read; grey until the player has owned it. */
export class TuJianItem extends TreeListContentItem<tpl.RoleTpl> {
  parentNode!: Node;
  face!: CardFace;
  ImgZy!: I18nSprite;
  hint!: Node;
  Spine!: SpineKit;
  hintLabel!: Label;
  redPoint!: RedPointComponent;

  override updateView(row: tpl.RoleTpl): void {
    const book = new RoleBook(row.id());
    this.node.name = `Book${row.id()}`;
    this.redPoint.updateTypeList([`role-1-${row.id()}`]);
    this.showStatus(book);
    this.showGrade(row, book.exists ? book.level || row.quality() : EQualityType.FANTI);
  }

  /**
   * Shows a hint if the player can activate or raise the book. The red point would say the same, and is left to story
   * gifts.
   */
  private showStatus({ isKnown, isPending, level }: RoleBook): void {
    this.parentNode.grayscale = !isKnown;
    this.hint.active = isPending;
    this.redPoint.node.active = !isPending;
    if (!isPending) return;
    this.Spine.animation = level === 0 ? 'jihuo' : 'shengji';
    this.hintLabel.text = Locale(level === 0 ? 'codex.canActivate' : 'codex.canRaise');
  }

  private showGrade(row: tpl.RoleTpl, grade: EQualityType): void {
    const band = getShowQuality(grade);
    this.face.updateView(row, band);
    this.face.light.picture = art.light(band);
    this.ImgZy.pathKey = PathConfig.Img_Quality.setValues(grade);
  }
}

export const tuJianItem = prefab(TuJianItem, f => (
  <Box width={CARD_WIDTH} height={CARD_HEIGHT}>
    <Box bindNode={f.parentNode} width={CARD_WIDTH} height={CARD_HEIGHT}>
      <Nested of={cardFace} bind={f.face} />
      <I18nSprite bind={f.ImgZy} x={47} y={73} width={38} height={38} />
      <Box name="Hint" bindNode={f.hint} width={CARD_WIDTH} height={CARD_HEIGHT} active={false}>
        <SpineKit bind={f.Spine} path={BOOK_HINT} isLoop={true} />
        <Sprite name="Bookmark" picture={art.bookmark()} right={1} top={46}>
          <Text
            bind={f.hintLabel}
            size="tiny"
            tone="white"
            bold={true}
            lineHeight={18}
            width={18}
            height={56}
            y={6}
            align="center"
          />
        </Sprite>
      </Box>
      <RedDot bind={f.redPoint} right={-4} top={-4} />
    </Box>
  </Box>
));
