import { space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { Box, Column, Component, type Label, Nested, prefab, Row, Sprite } from '#engine';
import type { OpenGodFightSeasonRankResult } from '#protocol/godFightV1';
import { outlined, Tag, Title } from '#ui/kit/look';
import { art } from '../art';
import { type GodFightSeasonRankFirstItem, podiumSlot } from './GodFightSeasonRankFirstItem';

/** A zone's champion, and the others of its best four and best eight. */
export class PeakPodium extends Component {
  godFirst!: GodFightSeasonRankFirstItem;
  godFour: GodFightSeasonRankFirstItem[] = [];
  godEight: GodFightSeasonRankFirstItem[] = [];
  eightMan!: Label;

  show(peak: OpenGodFightSeasonRankResult | undefined): void {
    const { p1, p2 = [], p3 = [] } = peak?.p1 ? peak : {};
    this.godFirst.setData(p1);
    for (const [place, slot] of this.godFour.entries()) slot.setData(p2[place]);
    for (const [place, slot] of this.godEight.entries()) slot.setData(p3[place]);
    this.eightMan.text = Locale(p3.length > 0 ? 'godfight.eight.qiang' : 'godFight.nobodyRanked');
  }
}

const [first, four, eight] = [0, 1, 2].map(podiumSlot);

export const peakPodium = prefab(PeakPodium, f => (
  <Column align="center" gap={2}>
    <Box width={584} height={284}>
      <Sprite picture={art.rays()} width={420} height={300} y={10} />
      <Nested of={first} name="Champion" bind={f.godFirst} scale={1.3} y={-9} />
      <Tag text="#godfight.common.champion" top={6} />
    </Box>
    <Title text="#godfight.four.qiang" size="heading" tone="light" {...outlined} />
    <Row gap={space.large}>
      {[0, 1, 2].map(() => (
        <Nested of={four} bind={f.godFour.each} />
      ))}
    </Row>
    <Title bind={f.eightMan} size="heading" tone="light" {...outlined} />
    <Row gap={space.tight}>
      {[0, 1, 2, 3].map(() => (
        <Nested of={eight} bind={f.godEight.each} />
      ))}
    </Row>
  </Column>
));
