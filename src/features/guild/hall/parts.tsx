import { Text } from '#ui/kit/look';

/** Of a condition that is met or a member who is here; of one that is not met; of a member who is away. */
export const Signal = { GOOD: 0x0c9556, BAD: 0xd82222, AWAY: 0x666671 } as const;

/** One line that gets smaller where a name is long. */
export const Line = (props: Parameters<typeof Text>[0]) => (
  <Text height={28} wrap={false} overflow="shrink" {...props} />
);
