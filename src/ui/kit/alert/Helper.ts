import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { Button, Component, type Prefab } from '#engine';
import { ESoundType } from '../ESoundType';
import { playSound } from '../playSound';
import { type HelperWindow, helperWindow } from './HelperWindow';

/** On a rule button: a tap opens the rules of the feature. */
export class Helper extends Component {
  static override readonly single = true;
  static override readonly needs = [Button];

  titleKey = '';
  /** The key of the rules in the rule table. */
  ruleKey = '';
  windowPre: Prefab<HelperWindow> = helperWindow;

  protected override start(): void {
    this.ruleKey = this.ruleKey.trim();
    this.getComponent(Button)!.onClick = () => this.open();
  }

  private open(): void {
    if (!dal.tplLoadReady) {
      console.warn('模板未加载完成');
      return;
    }
    playSound(ESoundType.DIANJI);
    const { ruleKey, titleKey } = this;
    const window = this.windowPre.make();
    window.init({ ruleKey, titleKey });
    UIRoot.instance.tipsUILayer.addChild(window.node);
  }
}
