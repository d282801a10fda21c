import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { AssetsProxy } from '#core/assets/AssetsProxy';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { type AnyPrefab, Column, Label, Nested, type Node, parseColor, prefab, Scroll, Sprite } from '#engine';
import { ruleText, ruleTitle } from '#ui/kit/alert/ruleLines';
import { FullWindow } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { SettingHelpItem, settingHelpItem } from './SettingHelpItem';

const topics = [
  'jianzhudezuoyong',
  'guanqiashuoming',
  'zhandou',
  'roleGetWay',
  'roleStrongWay',
  'roleKind',
  'zhuangbei',
  'zongmen',
] as const;

/** A paragraph's lines need air between them. */
const BETWEEN_LINES = 8;

/** Explains the game, topic by topic. */
export class SettingHelpWindow extends UIBaseWindow {
  optionPar!: Node;
  optionPre: AnyPrefab = settingHelpItem;
  selectOption!: SettingHelpItem;
  panelSelect!: Node;
  /** Takes the lines of the open topic. */
  content!: Node;
  descPre: AnyPrefab = ruleText;
  titlePre: AnyPrefab = ruleTitle;
  private readonly _resProxy = new AssetsProxy(this);

  protected override start(): void {
    const open = (key: string) => this.refresh(key);
    UpdateLayoutItemList(this.optionPar, this.optionPre, topics, (node, key) => {
      node.getComponent(SettingHelpItem)!.updateView(key, false, open);
    });
    this.refresh();
  }

  /** Shows a topic, or the list of them. */
  private refresh(topic?: string): void {
    this.panelSelect.active = topic !== undefined;
    this.optionPar.active = topic === undefined;
    if (topic === undefined) return;
    const rule = dal.tploader.ruleTpl.getGuildLogTpl(topic);
    this.selectOption.updateView(topic, true, () => this.refresh());
    this.content.removeAllChildren();
    for (const info of elements(rule, 'ruleInfo')) this.content.addChild(this.line(rule, info));
  }

  private line(rule: tpl.RuleTpl, info: tpl.RuleInfo): Node {
    const isTitle = Number(info.color()) === 0;
    const { node } = (isTitle ? this.titlePre : this.descPre).make();
    const label = node.getComponentInChildren(Label)!;
    label.text = Locale(info.describe() ?? '');
    label.fontSize = rule.fontSize() || label.fontSize;
    label.lineHeight = label.fontSize;
    if (isTitle) return node;
    label.lineHeight += BETWEEN_LINES;
    label.color = parseColor(info.color() ?? '');
    const icon = node.getComponentInChildren(Sprite);
    if (icon) this._resProxy.LoadImageAsset(BundleDefine.RES_BUNDLE, rule.tipIcon() ?? '', icon);
    return node;
  }
}

export default prefab(SettingHelpWindow, f => (
  <FullWindow title="#setting.help">
    <Column bindNode={f.optionPar} gap={10} />
    <Column bindNode={f.panelSelect} gap={14} grow={1} active={false}>
      <Nested of={settingHelpItem} bind={f.selectOption} />
      <Scroll grow={1}>
        <Column bindNode={f.content} gap={12} padding={[8, 20, 20, 20]} />
      </Scroll>
    </Column>
  </FullWindow>
));
