import type { Node, Ref } from '#engine';
import { Card, EmptyState } from '#ui/kit/look';

/** In the middle of a list of reports, until there is one. */
export const NoReports = ({ bindNode }: { bindNode: Ref<Node> }) => (
  <Card bindNode={bindNode} width={440} centerX={0} centerY={0} active={false}>
    <EmptyState text="#peak.noReports" />
  </Card>
);
