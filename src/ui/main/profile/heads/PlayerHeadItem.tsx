import { piece } from '#art/pieces';
import { Box, type Node, prefab, Sprite } from '#engine';
import { ChoiceItem } from '#ui/kit/list';
import { Badge } from '#ui/kit/look';
import { art } from '#ui/people/art';
import type { Look } from './looks';

/** A portrait or a frame in a grid. The list's parameter is the id of the chosen one. */
class PlayerHeadItem extends ChoiceItem<Look, number> {
  headIcon!: Sprite;
  headFrame!: Sprite;
  select!: Node;
  lock!: Node;
  newMark!: Node;

  override OnInitItem(looks: readonly Look[], chosenId: number): void {
    const { id, portrait, frame, isUsable, isNew } = looks[this._index];
    const isHead = portrait !== undefined;
    this.headIcon.node.active = isHead;
    if (isHead) this.headIcon.path = portrait;
    this.headFrame.path = frame;
    for (const sprite of [this.headIcon, this.headFrame]) sprite.grayscale = isHead && !isUsable;
    this.lock.active = !isHead && !isUsable;
    this.newMark.active = isNew;
    this.select.active = id === chosenId;
  }
}

export default prefab(PlayerHeadItem, f => (
  <Box width={110} height={112}>
    <Sprite picture={art.sitter()} />
    <Sprite bind={f.headIcon} width={80} height={80} />
    <Sprite bind={f.headFrame} width={96} height={96} />
    <Sprite name="Lock" bindNode={f.lock} path={piece.mark.lock_gold} width={28} />
    <Sprite name="Chosen" bindNode={f.select} path={piece.mark.select} width={110} height={110}>
      <Sprite path={piece.mark.check} width={34} right={2} bottom={4} />
    </Sprite>
    <Badge name="New" bindNode={f.newMark} text="#profile.new" right={0} top={2} />
  </Box>
));
