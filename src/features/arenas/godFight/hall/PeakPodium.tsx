import { STELES } from '#art/places/tortoiseSteles';
import { color, radius, space } from '#art/theme';
import { Locale } from '#core/text/Locale';
import {
  Box,
  Column,
  Component,
  type Label,
  Nested,
  type NodeProps,
  prefab,
  type Ref,
  Row,
  Shapes,
  Sprite,
  whole,
} from '#engine';
import type { OpenGodFightSeasonRankResult } from '#protocol/godFightV1';
import { narrowName, outlined, Tag, Text } from '#ui/kit/look';
import { playerHead } from '#ui/people/PlayerHead';
import { art } from '../art';
import { Entrant } from '../Entrant';
import { type GodFightSeasonRankFirstItem, laureate } from './GodFightSeasonRankFirstItem';

/** A zone's champion, and the others of its best four and best eight. */
export class PeakPodium extends Component {
  godFirst!: GodFightSeasonRankFirstItem;
  /** The second and the third, who stand on stones like the champion. */
  runnersUp: GodFightSeasonRankFirstItem[] = [];
  fourth!: Entrant;
  godEight: Entrant[] = [];
  eightMan!: Label;

  show(peak: OpenGodFightSeasonRankResult | undefined): void {
    const { p1, p2 = [], p3 = [] } = peak?.p1 ? peak : {};
    this.godFirst.setData(p1);
    for (const [place, slot] of [...this.runnersUp, this.fourth].entries()) slot.setData(p2[place]);
    for (const [place, slot] of this.godEight.entries()) slot.setData(p3[place]);
    this.eightMan.text = Locale(peak && p3.length === 0 ? 'godFight.nobodyRanked' : 'godfight.eight.qiang');
  }
}

/** A point of the place, seen from the middle of the stones. */
const onStones = (x: number, y: number) => ({
  x: x - STELES.left - STELES.width / 2,
  y: STELES.top + STELES.height / 2 - y,
});

const champion = laureate({ width: 142, height: 80, below: 137, size: 'body' }, 1.06);
const runnerUp = laureate({ width: 122, height: 50, below: 106, size: 'small' });

const HEAD = 112;

const head = prefab(Entrant, f => (
  <Column width={HEAD} align="center" gap={2}>
    <Nested of={playerHead} name="BtnHead" bind={f.head} />
    <Text
      bind={f.nickName}
      size="small"
      tone="white"
      bold={true}
      width={HEAD}
      align="center"
      {...outlined}
      {...narrowName}
    />
    <Text bind={f.zongName} size="tiny" tone="light" width={HEAD} align="center" {...outlined} {...narrowName} />
  </Column>
));

const group = [{ kind: 'box', radius: radius.medium, fill: color.nightDeep, fillOpacity: 0.5 }] as const;

/** Heads of one rank, whose name is on the upper edge as on the stones. */
const Group = ({ text, bindText, children }: NodeProps & { text?: string; bindText?: Ref<Label> }) => (
  <Row padding={[20, 0, 8, 0]} add={<Shapes shapes={group} />}>
    {children}
    <Tag text={text} bindText={bindText} floating={true} centerX={0} top={-12} />
  </Row>
);

/** Below the stones and what hangs there. */
const HEADS_FROM = 596;

export const peakPodium = prefab(PeakPodium, f => (
  <Column {...whole}>
    <Box height={HEADS_FROM}>
      <Sprite picture={art.steles()} top={0} centerX={0} {...{ width: STELES.width, height: STELES.height }}>
        <Nested of={runnerUp} bind={f.runnersUp.each} {...onStones(124, 568)} />
        <Nested of={runnerUp} bind={f.runnersUp.each} {...onStones(512, 568)} />
        <Nested of={champion} name="Champion" bind={f.godFirst} {...onStones(318, 499)} />
        <Tag text="#godfight.common.champion" {...onStones(320, 582)} />
        <Tag text="#godfight.four.qiang" {...onStones(124, 637)} />
        <Tag text="#godfight.four.qiang" {...onStones(516, 637)} />
      </Sprite>
    </Box>
    <Row grow={1} gap={space.medium} justify="center">
      <Group text="#godfight.four.qiang">
        <Nested of={head} bind={f.fourth} />
      </Group>
      <Group bindText={f.eightMan}>
        {[0, 1, 2, 3].map(() => (
          <Nested of={head} bind={f.godEight.each} />
        ))}
      </Group>
    </Row>
  </Column>
));
