import { piece } from '#art/pieces';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { Component, type Label, type Node, prefab, Row, Sprite, type Touch } from '#engine';
import { Text } from '#ui/kit/look';

/** Each topic's medallion. */
const SIGNS: Readonly<Record<string, string>> = {
  jianzhudezuoyong: 'home',
  guanqiashuoming: 'stage',
  zhandou: 'fight',
  roleGetWay: 'recruit',
  roleStrongWay: 'quality',
  roleKind: 'formation',
  zhuangbei: 'equip',
  zongmen: 'guild',
};

/** A topic of the help. */
export class SettingHelpItem extends Component {
  sign!: Sprite;
  helpName!: Label;
  /** The arrow; it points downwards when the topic is open. */
  icon!: Node;
  private _ruleKey = '';
  private _callback: ((ruleKey: string) => unknown) | undefined;

  updateView(ruleKey: string, isOpened: boolean, callback: (ruleKey: string) => unknown): void {
    this._ruleKey = ruleKey;
    this._callback = callback;
    this.sign.path = PathConfig.Img_Common.setValues(`help_${SIGNS[ruleKey]}`);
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
  <Row height={78} gap={18} padding={[0, 26, 4, 20]} add={<Sprite path={piece.row.plain} />}>
    <Sprite bind={f.sign} width={50} height={50} />
    <Text bind={f.helpName} bold={true} grow={1} />
    <Sprite bindNode={f.icon} path={piece.mark.next} />
  </Row>
));
