import { piece } from '#art/pieces';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Component, type Label, type Node, prefab, Row, Sprite, type Touch } from '#engine';
import { Text } from '#ui/kit/look';

/** A topic of the help. */
export class SettingHelpItem extends Component {
  helpName!: Label;
  /** The arrow; it points downwards when the topic is open. */
  icon!: Node;
  private _ruleKey = '';
  private _callback: ((ruleKey: string) => unknown) | undefined;

  updateView(ruleKey: string, isOpened: boolean, callback: (ruleKey: string) => unknown): void {
    this._ruleKey = ruleKey;
    this._callback = callback;
    const rule = dal.tploader.ruleTpl.getGuildLogTpl(ruleKey);
    const title = elements(rule, 'ruleInfo').find(info => Number(info.color()) === 0);
    if (title) this.helpName.text = Locale(title.describe() ?? '');
    this.icon.angle = isOpened ? -90 : 0;
  }

  protected override onEnable(): void {
    this.node.on('touchEnd', this.tap, this);
  }

  protected override onDisable(): void {
    this.node.off('touchEnd', this.tap, this);
  }

  private tap({ isDrag }: Touch): void {
    if (!isDrag) this._callback?.(this._ruleKey);
  }
}

export const settingHelpItem = prefab(SettingHelpItem, f => (
  <Row height={74} gap={18} padding={[0, 26, 4, 26]} add={<Sprite path={piece.row.plain} />}>
    <Text bind={f.helpName} bold={true} grow={1} />
    <Sprite bindNode={f.icon} path={piece.mark.next} />
  </Row>
));
