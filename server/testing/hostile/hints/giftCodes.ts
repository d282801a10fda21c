import type { Hints } from '../Hints';

export const hints: Hints = { fair: { UseGiftCodeRequest: () => ({ code: 'XIANTU666' }) } };
