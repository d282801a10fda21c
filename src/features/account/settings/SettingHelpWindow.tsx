import { dal } from '#core/dal';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { type AnyPrefab, Column, Nested, type Node, prefab, Scroll } from '#engine';
import { ruleLines, ruleText, ruleTitle } from '#ui/kit/alert/ruleLines';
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
    const looks = { heading: this.titlePre, paragraph: this.descPre, leading: 8 };
    for (const line of ruleLines(rule, looks)) this.content.addChild(line);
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
