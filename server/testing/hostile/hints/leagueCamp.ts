import type { Hints } from '../Hints';

export const hints: Hints = { fair: { GuildStayReq: () => ({ pos: 3 }) } };
