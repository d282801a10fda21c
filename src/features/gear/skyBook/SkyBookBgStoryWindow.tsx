import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Column, Fill, Label, type Node, prefab, Sprite } from '#engine';
import { EGodWareType } from '#enums';
import { ruleLines, ruleText } from '#ui/kit/alert/ruleLines';
import { Shade, SignButton, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { AutoClose } from '#ui/kit/widgets';

/** Keys of the rule table. */
const STORIES: { readonly [Kind in EGodWareType]?: string } = {
  [EGodWareType.GOLDEN_BOOK]: 'chuanshijinshu',
  [EGodWareType.GHOST_RECORD]: 'yinsiguilu',
  [EGodWareType.HEAVEN_BOOK]: 'taihaotianshu',
};

const heading = prefab(Label, () => <Title color={color.goldLight} align="center" />);

/** How a kind of book came into the world. */
export class SkyBookBgStoryWindow extends UIBaseWindow<{ readonly type: EGodWareType }> {
  bg!: Sprite;
  content!: Node;

  protected override initView(): void {
    const { type } = this.initData;
    const row = dal.tploader.ruleTpl.getGuildLogTpl(STORIES[type] ?? '');
    this.bg.path = PathConfig.Img_SkyBook_Story_Bg.setValues(type);
    const looks = { heading, paragraph: ruleText, leading: 12 };
    for (const line of ruleLines(row, looks)) this.content.addChild(line);
  }
}

export default prefab(SkyBookBgStoryWindow, f => (
  <Fill>
    <Shade add={<AutoClose />} />
    <Sprite bind={f.bg} centerX={0} centerY={0} width={580} height={780}>
      <Column name="Story" bindNode={f.content} left={44} right={44} top={300} gap={space.medium} />
      <SignButton sign="close" name="BtnClose" right={-8} top={-8} />
    </Sprite>
  </Fill>
));
