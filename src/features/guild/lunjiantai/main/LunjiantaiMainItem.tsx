import { PathConfig } from '#core/PathConfig';
import { Box, Component, type Label, Nested, type Node, prefab, Sprite } from '#engine';
import type { LjtPlayerRankInfo } from '#protocol/lunjiantai';
import { DarkStrip, Text } from '#ui/kit/look';
import { NamePlate } from '#ui/people/NamePlate';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { art } from '../art';

/** Where the first, the second and the third stand. */
const PLACES = [
  { x: 0, y: 20 },
  { x: -205, y: 0 },
  { x: 205, y: 0 },
];
const LINE = { width: 150, align: 'center', wrap: false, overflow: 'shrink' } as const;

/** One of the round's three best, on a pedestal. */
export class LunjiantaiMainItem extends Component {
  figure!: PlayerFigure;
  bgNode!: Node;
  rankSk!: Sprite;
  nameLabel!: Label;
  scoreLabel!: Label;
  noneNode!: Node;

  init(entry: LjtPlayerRankInfo | undefined): void {
    this.figure.show(entry?.info);
    this.noneNode.active = !entry;
    this.bgNode.active = entry !== undefined;
    if (!entry) return;
    this.rankSk.path = PathConfig.Img_Rank.setValues(entry.rank);
    this.nameLabel.text = entry.info?.name ?? '';
    this.scoreLabel.text = String(entry.score);
  }
}

const mainItem = (slot: number) =>
  prefab(LunjiantaiMainItem, f => (
    <Box width={0} height={0}>
      <Sprite picture={art.pedestal(slot)} y={-14} />
      <Nested of={playerFigure} bind={f.figure} scale={slot === 0 ? 0.86 : 0.74} />
      <NamePlate bindNode={f.bgNode} y={-62} active={false}>
        <Text bind={f.nameLabel} size="small" tone="white" bold={true} height={28} {...LINE} />
        <Text bind={f.scoreLabel} size="small" tone="light" height={26} {...LINE} />
        <Sprite bind={f.rankSk} width={46} height={52} x={-76} y={22} floating={true} />
      </NamePlate>
      <DarkStrip name="Vacant" bindNode={f.noneNode} text="#lunjiantai.main.vacant" y={-56} active={false} />
    </Box>
  ));

/** The three best, with their feet at the node. */
export class Podium extends Component {
  show(best: readonly LjtPlayerRankInfo[]): void {
    for (const [slot, item] of this.node.getComponentsInChildren(LunjiantaiMainItem).entries()) item.init(best[slot]);
  }
}

export const podium = prefab(Podium, () => (
  <Box width={0} height={0}>
    {PLACES.map((place, slot) => (
      <Nested of={mainItem(slot)} name={`Place${slot + 1}`} {...place} />
    ))}
  </Box>
));
