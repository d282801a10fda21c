import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type AnyPrefab, Column, clamp, engine, Fill, type Label, type Node, prefab, Scroll } from '#engine';
import { Shade, Sheet } from '../look/Sheet';
import { UIBaseWindow } from '../UIBaseWindow';
import { WindowKit } from '../WindowKit';
import { closeWithTween } from './closeWithTween';
import { ruleLines, ruleText, ruleTitle } from './ruleLines';

export interface RuleRequest {
  readonly ruleKey: string;
  /** The language key of the title. */
  readonly titleKey?: string;
}

/** Height of the rules' view at first. The panel grows for longer ones. */
const SHORTEST = 270;
/** Maximum height of the rules' view. Longer ones scroll. */
const LONGEST = 508;
/** Widths of a paragraph's text: alone, and beside a picture. */
const LINE_WIDTHS = [460, 440] as const;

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
    const looks = { heading: this.titlePre, paragraph: this.descPre, leading: 4, widths: LINE_WIDTHS };
    for (const line of ruleLines(this._tpl, looks)) this.content.addChild(line);
    engine.onceLaidOut(() => this.isValid && this.fit());
  }

  /** Makes room for long rules. */
  private fit(): void {
    const more = this.content.height - SHORTEST;
    if (more <= 0) return;
    this.srollContent.height = clamp(this.srollContent.height + more, SHORTEST, LONGEST);
    this.panelContent.height += Math.min(more, LONGEST - SHORTEST);
  }

  protected override leave(): void {
    this.closeNode.off('touchEnd', this.leave, this);
    // What the kit has opened it must also close, or it would count as open for ever.
    if (WindowKit.instance.windows.includes(this)) super.leave();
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
