import { color, space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Column, Fill, Label, type Node, parseColor, prefab, Sprite } from '#engine';
import { EGodWareType } from '#enums';
import { Shade, SignButton, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { AutoClose } from '#ui/kit/widgets';

/** Keys of the rule table. */
const STORIES: { readonly [Kind in EGodWareType]?: string } = {
  [EGodWareType.TYPE1]: 'chuanshijinshu',
  [EGodWareType.TYPE2]: 'yinsiguilu',
  [EGodWareType.TYPE3]: 'taihaotianshu',
};

const heading = prefab(Label, () => <Title color={color.goldLight} align="center" />);
const paragraph = prefab(Label, () => <Text lineHeight={34} />);

/** How a kind of book came into the world. */
export class SkyBookBgStoryWindow extends UIBaseWindow<{ readonly type: EGodWareType }> {
  bg!: Sprite;
  content!: Node;

  protected override initView(): void {
    const { type } = this.initData;
    const row = dal.tploader.ruleTpl.getGuildLogTpl(STORIES[type] ?? '');
    this.bg.path = PathConfig.Img_SkyBook_Story_Bg.setValues(type);
    for (const entry of elements(row, 'ruleInfo')) {
      const ink = entry.color() ?? '';
      const isHeading = Number(ink) === 0;
      const label = (isHeading ? heading : paragraph).make();
      label.text = Locale(entry.describe());
      if (!isHeading) {
        label.fontSize = row?.fontSize() ?? label.fontSize;
        label.color = parseColor(ink);
      }
      this.content.addChild(label.node);
    }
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
