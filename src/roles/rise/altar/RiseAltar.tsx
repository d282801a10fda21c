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
const DAIS_ASIDE = -160;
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
  private _slots: RoleUpQualityCostItem[] = [];

  updateView(choice: RiseChoice): void {
    const { main, costs } = choice;
    if (main !== this._shown) this.changeRole(choice);
    if (!main) return;
    for (const [entry, slot] of this._slots.entries()) {
      slot.updateView(main, costs[entry], choice.countAt(entry), () => this.onClear(entry));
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
    this.makeSlots(costs.length);
    if (!main) return;
    this.quality.updateView(main.quality);
    this.card.updateView(main);
    for (const node of [this.card.node, this.slotRow]) fadeIn(node, 0);
    this.showPortrait(main);
  }

  private makeSlots(count: number): void {
    for (const old of [...this.slotRow.children]) old.destroy();
    this._slots = Array.from({ length: count }, () => roleUpQualityCostItem.make());
    for (const [entry, { node }] of this._slots.entries()) {
      if (entry > 0) this.slotRow.addChild(plusSign.make().node);
      this.slotRow.addChild(node);
    }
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
    <Box bindNode={f.dais} width={0} height={0} y={-62}>
      <Sprite picture={art.dais()} y={-50} />
      <SpineKit path={RiseEffect.DAIS} animation="loop" isLoop={true} />
      <Nested of={rolePaintingSpine} bind={f.portrait} scale={1.05} active={false} />
      <Nested of={qualityName} bind={f.quality} y={-46} active={false} />
    </Box>
    <IconText bindNode={f.invitation} text="#rise.invitation" face="title" fontSize={28} y={120} />
    <Nested of={riseCard} bind={f.card} right={10} top={8} active={false} />
    <Row bindNode={f.slotRow} gap={space.small} justify="center" centerX={0} bottom={0} height={80} />
  </Box>
));
