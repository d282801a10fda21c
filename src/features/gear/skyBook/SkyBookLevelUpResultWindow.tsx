import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { RemoveRichTextColorTag } from '#core/text/richText';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Column, engine, type Label, type Node, prefab, RichText, Sprite } from '#engine';
import { fadeIn } from '#roles/breaks/fadeIn';
import { breakAttrItem, RoleInfoBreakAttrItem } from '#roles/breaks/RoleInfoBreakAttrItem';
import type { GodWareInfo } from '#roles/records';
import { Arrives, Celebration, Halo, Headline, opens } from '#ui/kit/celebration';
import { TipsCard, Title } from '#ui/kit/look';
import type { MessageBase } from '#ui/kit/queue/MessageBase';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { art } from './art';
import { bookTitle, skillText } from './views';

export interface BookResult {
  /** After the level-up. */
  readonly godWareInfo: GodWareInfo;
  readonly oldLevel: number;
  /** The popup queue finishes it when the window is gone. */
  readonly vote?: MessageBase;
}

const BOOK_SCALE = 1.3;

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
    const path = PathConfig.Img_SkyBook.setValues(book.godWareTpl?.picture() ?? 0);
    this.picture.picture = engine.assets.picture(path).scaled(BOOK_SCALE);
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
  <Celebration
    ground={art.terrace()}
    stageHeight={490}
    scene={[
      <Halo tint={color.goldLight} size={620} y={10} />,
      <Arrives way={opens} y={10}>
        <Sprite bind={f.picture} />
      </Arrives>,
    ]}
  >
    <Headline text="#skyBook.understood" />
    <Title bind={f.nameLabel} tone="light" />
    <Column bindNode={f.attrs} gap={space.small} />
    <TipsCard name="Effect" bindNode={f.effectBox} width={480} gap={space.tight}>
      <Title text="#skyBook.effects" size="heading" tone="light" align="center" />
      <RichText bind={f.effectLabel} fontSize={textSize.body} color={color.jadeBright} />
    </TipsCard>
  </Celebration>
));
