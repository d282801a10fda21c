import { type Children, Column } from '#engine';
import { NICHE } from '../art/cabinet';

/** What is written on the paper below a niche. */
export const MedalPaper = ({ children }: { children: Children }) => (
  <Column left={14} top={NICHE + 22} width={164} height={142} gap={4} justify="center">
    {children}
  </Column>
);
