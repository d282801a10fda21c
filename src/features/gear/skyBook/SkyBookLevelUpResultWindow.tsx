import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { RemoveRichTextColorTag } from '#core/text/richText';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Column, type Label, type Node, prefab, RichText, Sprite } from '#engine';
import { Celebration, Ribbon } from '#roles/breaks/Celebration';
import { fadeIn } from '#roles/breaks/fadeIn';
import { Rays } from '#roles/breaks/Rays';
import { breakAttrItem, RoleInfoBreakAttrItem } from '#roles/breaks/RoleInfoBreakAttrItem';
import type { GodWareInfo } from '#roles/records';
import { TipsCard, Title } from '#ui/kit/look';
import type { MessageBase } from '#ui/kit/queue/MessageBase';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { bookTitle, skillText } from './views';

export interface BookResult {
  /** After the level-up. */
  readonly godWareInfo: GodWareInfo;
  readonly oldLevel: number;
  /** The popup queue finishes it when the window is gone. */
  readonly vote?: MessageBase;
}

/** A level that has brought a book a better skill. */
export class SkyBookLevelUpResultWindow extends UIBaseWindow<BookResult> {
  picture!: Sprite;
  nameLabel!: Label;
  attrs!: Node;
  effectBox!: Node;
  effectLabel!: RichText;

  protected override initView(): void {
    const { godWareInfo: book, oldLevel } = this.initData;
    const attributesAt = (level: number) => dal.tploader.godwareSoulTpl.getAttrInfoList(book.godwareId, level);
    const before = attributesAt(oldLevel);
    const effect = skillText(book.godSoulTpl);
    this.picture.path = PathConfig.Img_SkyBook.setValues(book.godWareTpl?.picture() ?? 0);
    this.nameLabel.text = bookTitle(book);
    UpdateLayoutItemList(this.attrs, breakAttrItem, attributesAt(book.level), (node, newInfo, index) => {
      node.getComponent(RoleInfoBreakAttrItem)!.updateView({ oldInfo: before[index], newInfo });
      fadeIn(node, index + 1);
    });
    this.effectBox.active = effect !== '';
    this.effectLabel.text = RemoveRichTextColorTag(effect);
  }
}

export default prefab(SkyBookLevelUpResultWindow, f => (
  <Celebration>
    <Ribbon text="#skyBook.understood" />
    <Box width={300} height={280}>
      <Rays scale={0.65} />
      <Sprite bind={f.picture} width={176} height={243} />
    </Box>
    <Title bind={f.nameLabel} tone="light" />
    <Column bindNode={f.attrs} gap={space.small} />
    <TipsCard name="Effect" bindNode={f.effectBox} width={480} gap={space.tight}>
      <Title text="#skyBook.effects" size="heading" tone="light" align="center" />
      <RichText bind={f.effectLabel} fontSize={textSize.body} color={color.jadeBright} />
    </TipsCard>
  </Celebration>
));
