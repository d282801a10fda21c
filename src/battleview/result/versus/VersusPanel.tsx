import { space } from '#art/theme';
import { Column, type Fields, Nested, type Node } from '#engine';
import { Panel, ResultPanel } from '../panels/ResultPanel';
import { type VersusHead, versusHead } from './VersusHead';

/** The result of a fight between two players: both of them, then the rounds. */
export abstract class VersusPanel extends ResultPanel {
  head!: VersusHead;
  roundLayout!: Node;
}

export const Versus = ({ f }: { f: Pick<Fields<VersusPanel>, 'head' | 'roundLayout'> }) => (
  <Panel>
    <Nested of={versusHead} bind={f.head} />
    <Column bindNode={f.roundLayout} gap={space.tight} />
  </Panel>
);
