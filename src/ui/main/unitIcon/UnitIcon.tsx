import { piece, unitPicture } from '#art/pieces';
import { color } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Button, Column, type Label, Nested, type Node, type NodeProps, prefab, Row, Sprite } from '#engine';
import { EXiuXingType } from '#enums';
import { ButtonClickTime, MeskButton } from '#ui/kit/button';
import type { SpineKit } from '#ui/kit/effect';
import { Text, Title } from '#ui/kit/look';
import { functionEvents, isFunctionOpen, tellLocked, whyLocked } from '#ui/kit/nav';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { closeGuide, showGuide } from './guide';
import { openMode } from './openMode';

const OPEN = 0xe7eefe;
const LOCKED = 0xaaaaaa;

/** The door to a mode of the game on one of the main screen's pages. */
export class UnitIcon extends UIBasePanel {
  /** What locks it; 0 is always open. */
  functionOpenId = 0;
  unitType = EXiuXingType.NONE;
  unitIcon!: Sprite;
  unitName!: Label;
  conditionLabel!: Label;
  /** Lies over a locked icon. */
  openNode: Node | undefined;
  /** Shines while the icon is open. */
  effect: SpineKit | undefined;
  private _isOpen = false;

  protected override onLoad(): void {
    super.onLoad();
    for (const event of functionEvents()) this.listen(event, this.updateView);
    this.listen(dal.guide.evtNoviceGuideShowNext, next => showGuide(this, next));
  }

  protected override onEnable(): void {
    this.updateView();
    if (this.unitType === EXiuXingType.SHANG_GU_RU_QING) dal.equipBoss.GetEquipBossReq();
  }

  protected override start(): void {
    showGuide(this);
  }

  updateView(): void {
    const { functionOpenId, unitName, openNode, effect } = this;
    const isOpen = isFunctionOpen(functionOpenId);
    this._isOpen = isOpen;
    unitName.text = Locale(`XiuXing_Unit${this.unitType}`);
    unitName.color = isOpen ? OPEN : LOCKED;
    unitName.outlineWidth = isOpen ? 4 : 0;
    unitName.node.parent!.grayscale = !isOpen;
    this.unitIcon.grayscale = !isOpen;
    if (!isOpen) this.conditionLabel.text = whyLocked(functionOpenId);
    if (openNode) openNode.active = !isOpen;
    if (effect) effect.node.active = isOpen;
  }

  onClick_UnitNameClick(): void {
    if (!this._isOpen) {
      tellLocked(this.functionOpenId);
      return;
    }
    openMode[this.unitType]?.(this);
    closeGuide();
  }
}

interface UnitProps extends NodeProps {
  type: EXiuXingType;
  functionId?: number;
}

/** A building with its name on a board, and a lock while the mode behind it is closed. */
export const Unit = ({ type, functionId, ...props }: UnitProps) => {
  const layout = prefab(
    UnitIcon,
    f => (
      <Column gap={-14}>
        <Column name="UnitNameClick" gap={-14} align="center" add={[<Button />, <MeskButton />, <ButtonClickTime />]}>
          <Sprite bind={f.unitIcon} path={unitPicture(type)} />
          <Row add={<Sprite path={piece.title.board} />} height={46} padding={[0, 34, 4, 34]} justify="center">
            <Title bind={f.unitName} size="body" wrap={false} outlineColor={color.nightDeep} />
          </Row>
        </Column>
        <Column bindNode={f.openNode} floating={true} align="center" centerX={0} centerY={24}>
          <Sprite path={piece.mark.lock_gold} />
          <Row add={<Sprite path={piece.mark.time} />} padding={[4, 12, 5, 12]}>
            <Text bind={f.conditionLabel} size="tiny" tone="light" />
          </Row>
        </Column>
      </Column>
    ),
    { unitType: type, functionOpenId: functionId },
  );
  return <Nested of={layout} {...props} />;
};
