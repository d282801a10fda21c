import { Locale } from '#core/text/Locale';
import { type Label, prefab } from '#engine';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';

/** An explanation, by the key of its text. */
export class EarsSpaceTimeGuideWindow extends UIBaseWindow<string> {
  desc!: Label;

  protected override initView(): void {
    this.desc.text = Locale(this.initData);
  }
}

export default prefab(EarsSpaceTimeGuideWindow, f => (
  <Popup title="#common.titleTips">
    <Text bind={f.desc} />
  </Popup>
));
