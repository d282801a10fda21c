import { piece } from '#art/pieces';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Button, Component, type Label, type Node, prefab, Sprite } from '#engine';
import { playOnce } from '#ui/kit/effect';
import { Progress, RedDot, Text } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { HomeEffect } from '../art/effects';
import type { SYDTHeDaoSkillItemsInfo as Art } from './SYDTHeDaoSkillItemsInfo';

/** An art's picture with its level, in a row of five. */
class ArtItem extends Component {
  button!: Button;
  icon!: Sprite;
  mainMark!: Node;
  lockMark!: Node;
  selectMark!: Node;
  levelBar!: ProgressBarComp;
  nameText!: Label;
  redPoint!: RedPointComponent;
  flash!: Node;
  private _shown: { readonly skillID: number; readonly level: number } | undefined;

  show(art: Art, isSelected: boolean, dot: string): void {
    const { skillID, level, isUnlocked } = art;
    this.node.name = `Art${skillID}`;
    this.icon.path = art.iconPath;
    this.icon.grayscale = !isUnlocked;
    this.mainMark.active = art.isMain;
    this.lockMark.active = !isUnlocked;
    this.selectMark.active = isSelected;
    this.levelBar.showCount(level, art.maxLevelLen);
    this.nameText.text = art.name;
    this.redPoint.updateTypeList([`${dot}-${skillID}`]);
    if (this._shown?.skillID === skillID && this._shown.level !== level)
      playOnce(this.flash, HomeEffect.RISE, 'shuaxin');
    this._shown = { skillID, level };
  }
}

const artItem = prefab(ArtItem, f => (
  <Button bind={f.button} width={108} height={138}>
    <Box width={84} height={84} top={2} centerX={0}>
      <Sprite bind={f.icon} width={80} height={80} />
      <Sprite bindNode={f.selectMark} path={piece.mark.select} width={96} height={96} />
      <Sprite bindNode={f.mainMark} path={piece.mark.star} width={26} height={26} left={-4} top={-2} />
      <Sprite name="Lock" bindNode={f.lockMark} path={piece.mark.lock_gold} height={40} />
      <Box bindNode={f.flash} active={false} />
      <RedDot bind={f.redPoint} />
    </Box>
    <Progress bind={f.levelBar} width={92} height={22} color="gold" text="own" top={90} centerX={0} />
    <Text bind={f.nameText} size="tiny" bold={true} wrap={false} bottom={0} centerX={0} />
  </Button>
));

interface ArtChoice {
  readonly selected: Art;
  /** The red point's key, without the art's id. */
  readonly dot: string;
  onTap(art: Art): void;
}

export function showArts(row: Node, arts: readonly Art[], { selected, dot, onTap }: ArtChoice): void {
  UpdateLayoutItemList(row, artItem, arts, (node, art) => {
    const item = node.getComponent(ArtItem)!;
    item.show(art, art.skillID === selected.skillID, dot);
    item.button.onClick = () => onTap(art);
  });
}
