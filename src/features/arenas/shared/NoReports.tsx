import { Card, EmptyState } from '#ui/kit/look';

/** In the middle of a list of reports, until there is one. */
export const NoReports = () => (
  <Card width={440}>
    <EmptyState text="#peak.noReports" />
  </Card>
);
