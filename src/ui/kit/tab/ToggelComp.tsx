import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import { Button, Fill, Label, type Node, prefab, Row, Sprite } from '#engine';
import { UIBaseWindow } from '../UIBaseWindow';

/** A titled check box: "skip the fight". */
export class ToggelComp extends UIBaseWindow {
  title!: Label;
  /** The check mark. */
  selected!: Node;
  private _selected = false;
  private _cb: (() => unknown) | undefined;

  /** Setting it calls nobody back. */
  get selectedState(): boolean {
    return this._selected;
  }
  set selectedState(value: boolean) {
    this._selected = value;
    this.selected.active = value;
  }

  /** `onFlip` is called after the player has changed the state. */
  setState(title: string, isSelected: boolean, onFlip?: () => unknown): void {
    this._cb = onFlip;
    this.title.text = title;
    this.selectedState = isSelected;
  }

  onClick_ToggelComp(): void {
    this.selectedState = !this._selected;
    this._cb?.();
  }
}

export const toggelComp = prefab(ToggelComp, f => (
  <Row gap={space.tight}>
    <Sprite path={piece.control.check}>
      <Sprite bindNode={f.selected} path={piece.control.check_on} active={false} />
    </Sprite>
    <Label bind={f.title} fontSize={textSize.small} color={color.inkSoft} />
    {/* The button has a node of its own, since its handler needs this name. The whole may have any other. */}
    <Fill name="ToggelComp" add={<Button taps="choice" />} />
  </Row>
));
