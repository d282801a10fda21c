import type { Hints } from '../Hints';

const FOR_STONES = 10;

export const hints: Hints = { fair: { RecommendGiftBuy: () => ({ id: FOR_STONES }) } };
