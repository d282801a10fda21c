import { color, space } from '#art/theme';
import { Box, Component, Label, Nested, type Node, prefab, Row, Sprite, stopTweens, tween } from '#engine';
import { IconText } from '#ui/items/icon/parts';
import { SpineKit } from '#ui/kit/effect';
import { fadeIn } from '../../breaks/fadeIn';
import type { RoleInfo } from '../../records';
import { type RolePaintingSpine, rolePaintingSpine } from '../../views/RolePaintingSpine';
import { art } from '../art';
import { RiseEffect } from '../effects';
import { type QualityName, qualityName } from '../QualityName';
import type { RiseChoice } from '../RiseChoice';
import { type RiseCard, riseCard } from './RiseCard';
import { type RoleUpQualityCostItem, roleUpQualityCostItem } from './RoleUpQualityCostItem';

/** Where the dais moves to make room for the card. */
const DAIS_ASIDE = -176;
const MOVE_SECONDS = 0.3;

const plusSign = prefab(Label, () => <IconText name="Plus" text="+" fontSize={34} color={color.goldLight} />);

/** The dais with the chosen role on it, its card, and a slot for each entry of the price. */
export class RiseAltar extends Component {
  dais!: Node;
  invitation!: Node;
  portrait!: RolePaintingSpine;
  quality!: QualityName;
  card!: RiseCard;
  slotRow!: Node;
  /** Called with the entry whose slot was tapped. */
  onClear = (_entry: number): void => {};
  private _shown: RoleInfo | undefined;
  private readonly _slots: RoleUpQualityCostItem[] = [];

  updateView(choice: RiseChoice): void {
    const { main, costs } = choice;
    if (main !== this._shown) this.changeRole(choice);
    if (!main) return;
    for (const [entry, cost] of costs.entries()) {
      this._slots[entry].updateView(main, cost, choice.countAt(entry), () => this.onClear(entry));
    }
  }

  slotAt(entry: number): Node {
    return this._slots[entry].node;
  }

  private changeRole({ main, costs }: RiseChoice): void {
    this._shown = main;
    stopTweens(this.dais);
    tween(this.dais)
      .to(MOVE_SECONDS, { x: main ? DAIS_ASIDE : 0 }, 'quadOut')
      .start();
    this.invitation.active = !main;
    for (const { node } of [this.portrait, this.quality, this.card]) node.active = main !== undefined;
    this.showSlots(costs.length);
    if (!main) return;
    this.quality.updateView(main.quality);
    this.card.updateView(main);
    for (const node of [this.card.node, this.slotRow]) fadeIn(node, 0);
    this.showPortrait(main);
  }

  /** Slots are kept for the next role: making them is a good part of what a tap costs. */
  private showSlots(count: number): void {
    while (this._slots.length < count) {
      const slot = roleUpQualityCostItem.make();
      if (this._slots.length > 0) this.slotRow.addChild(plusSign.make().node);
      this.slotRow.addChild(slot.node);
      this._slots.push(slot);
    }
    // Slots and the signs between them take turns.
    for (const [index, node] of this.slotRow.children.entries()) node.active = index < 2 * count - 1;
  }

  private async showPortrait(role: RoleInfo): Promise<void> {
    const { node } = this.portrait;
    stopTweens(node);
    node.opacity = 0;
    await this.portrait.updateSpine(role.id);
    if (this.isValid && role === this._shown) fadeIn(node, 0);
  }
}

export const riseAltar = prefab(RiseAltar, f => (
  <Box width={640} height={470}>
    <Box bindNode={f.dais} width={0} height={0} y={-44}>
      <Sprite picture={art.dais()} y={-50} />
      <SpineKit path={RiseEffect.DAIS} animation="loop" isLoop={true} />
      <Nested of={rolePaintingSpine} bind={f.portrait} scale={1.05} active={false} />
      <Nested of={qualityName} bind={f.quality} y={-32} active={false} />
    </Box>
    <IconText bindNode={f.invitation} text="#rise.invitation" face="title" fontSize={28} y={196} />
    <Nested of={riseCard} bind={f.card} active={false} />
    <Row bindNode={f.slotRow} gap={space.tight} justify="center" width={318} right={14} top={194} height={106} />
  </Box>
));
