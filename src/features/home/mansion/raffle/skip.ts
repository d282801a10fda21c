import { listedSkip, type SkipSwitch } from '#ui/kit/widgets/SkipSwitch';

/** Whether the player wants the result without the reels turning. */
export const skipsReels = listedSkip('SYDT_Xian_Yuan_Dong_Fu');

export const setUpSkip = (skip: SkipSwitch): void => skip.setUp({ choice: skipsReels, text: 'home.raffle.skip' });
