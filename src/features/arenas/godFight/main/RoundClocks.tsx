import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Component, type Node, prefab, Row } from '#engine';
import type { GodFightGroupV1 } from '#protocol/godFightV1';
import { Text } from '#ui/kit/look';
import { TimeLeft, type TimeLeftComp } from '#ui/kit/widgets/TimeLeft';
import { NamePlate } from '#ui/people/NamePlate';

const CLOCKS = [
  { time: 'lockTime', title: '#godfight_lockTeam' },
  { time: 'fightTime', title: '#godfight_fightTeam' },
  { time: 'endFightTime', title: '#godFight.fighting' },
] as const;

export type ClockName = (typeof CLOCKS)[number]['time'];

/** The countdowns to a round's lock, its fights and their end. Each goes when it has run out. */
export class RoundClocks extends Component {
  holders: Node[] = [];
  clocks: TimeLeftComp[] = [];

  show(group: GodFightGroupV1 | undefined, shown: readonly ClockName[] = CLOCKS.map(({ time }) => time)): void {
    for (const [index, { time }] of CLOCKS.entries()) {
      const holder = this.holders[index];
      const deadline = group && shown.includes(time) ? dal.godFight.deadline(group, group[time]) : 0;
      holder.active = true;
      this.clocks[index].until(deadline, () => {
        holder.active = false;
      });
    }
  }
}

export const roundClocks = prefab(RoundClocks, f => (
  <Row gap={space.medium} height={58} justify="center">
    {CLOCKS.map(({ time, title }) => (
      <NamePlate name={time} bindNode={f.holders.each} active={false}>
        <Text text={title} size="tiny" tone="white" wrap={false} />
        <TimeLeft bind={f.clocks.each} wording="bare" tone="light" />
      </NamePlate>
    ))}
  </Row>
));
