import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { PathUtils } from '#core/util/PathUtils';
import {
  type AnyPrefab,
  Column,
  clamp,
  engine,
  Fill,
  Label,
  type Node,
  parseColor,
  prefab,
  Scroll,
  Sprite,
} from '#engine';
import { Shade, Sheet } from '../look/Sheet';
import { UIBaseWindow } from '../UIBaseWindow';
import { WindowKit } from '../WindowKit';
import { closeWithTween } from './closeWithTween';
import { ruleText, ruleTitle } from './ruleLines';

export interface RuleRequest {
  readonly ruleKey: string;
  /** The language key of the title. */
  readonly titleKey?: string;
}

/** The rules take this much height before the panel grows with them, and this much before they scroll. */
const SHORTEST = 270;
const LONGEST = 508;
const LINE_WIDTH = 460;
/** Beside a picture. */
const NARROW_LINE_WIDTH = 440;

/** The rules of a feature. It stands on the tips layer, or on the window kit's stack where a screen pushes it. */
export class HelperWindow extends UIBaseWindow<RuleRequest> {
  /** A tap on it closes the window. */
  closeNode!: Node;
  titlePre: AnyPrefab = ruleTitle;
  descPre: AnyPrefab = ruleText;
  content!: Node;
  srollContent!: Node;
  panelContent!: Node;
  windowTitle!: Label;
  private _tpl: tpl.RuleTpl | undefined;
  private _titleKey = '';

  override init({ ruleKey, titleKey = '' }: RuleRequest): void {
    this._tpl = dal.tploader.ruleTpl.getGuildLogTpl(ruleKey);
    this._titleKey = titleKey;
  }

  override onClick_BtnClose(): void {
    this.leave();
  }

  protected override start(): void {
    this.closeNode.on('touchEnd', this.leave, this);
    this.windowTitle.text = Locale(this._titleKey || 'Rule_title1');
    for (const info of elements(this._tpl, 'ruleInfo')) this.content.addChild(this.line(info));
    engine.onceLaidOut(() => this.isValid && this.fit());
  }

  private line(info: tpl.RuleInfo): Node {
    const isHeading = Number(info.color()) === 0;
    const { node } = (isHeading ? this.titlePre : this.descPre).make();
    const label = node.getComponentInChildren(Label)!;
    const fontSize = this._tpl!.fontSize() || label.fontSize;
    label.text = Locale(info.describe() ?? '');
    label.fontSize = fontSize;
    label.lineHeight = isHeading ? fontSize : fontSize + 4;
    if (isHeading) return node;
    label.color = parseColor(info.color() ?? '');
    const icon = PathUtils.realImagePath(this._tpl!.tipIcon());
    label.node.width = icon ? NARROW_LINE_WIDTH : LINE_WIDTH;
    const sprite = node.getComponentInChildren(Sprite);
    if (sprite) {
      sprite.path = icon;
      sprite.node.active = icon !== '';
    }
    return node;
  }

  /** Makes room for long rules. */
  private fit(): void {
    const more = this.content.height - SHORTEST;
    if (more <= 0) return;
    this.srollContent.height = clamp(this.srollContent.height + more, SHORTEST, LONGEST);
    this.panelContent.height += Math.min(more, LONGEST - SHORTEST);
  }

  private leave(): void {
    this.closeNode.off('touchEnd', this.leave, this);
    const kit = WindowKit.instance;
    // What the kit has opened it must also close, or it would count as open for ever.
    if (kit.windows.includes(this)) kit.CloseThisWindow(this);
    else closeWithTween(this.node);
  }
}

export const helperWindow = prefab(HelperWindow, f => (
  <Fill>
    <Shade bindNode={f.closeNode} />
    <Sheet bindNode={f.panelContent} bindTitle={f.windowTitle} height={SHORTEST + 154}>
      <Scroll bindNode={f.srollContent} height={SHORTEST}>
        <Column bindNode={f.content} gap={8} />
      </Scroll>
    </Sheet>
  </Fill>
));
