import type { Picture } from '#engine';
import type { EGuiGuFreelyGiftType, EWindowType } from '#enums';

/** All in which the two passports differ. Texts are language keys. */
export interface PassLook {
  /** The name of the levels' sub-tab. */
  readonly levelsText: string;
  /** The modules of its task lists. */
  readonly lists: { readonly DAILY_TASK: number; readonly CHALLENGE_TASK: number };
  /** The red-dot key of a sub-tab, from 1 to 3. */
  redPointKey(actId: number, subTab: number): string;
  readonly claim: {
    /** Made by `passportClaimWindow`. */
    readonly window: EWindowType;
    /** Of the size `OFFER_PICTURE`. */
    readonly picture: () => Picture;
    readonly pitch: string;
    readonly normalText: string;
    readonly advancedText: string;
    /** Said in place of the window, once the pass is bought and nothing is due. */
    readonly nothingText?: string;
  };
  readonly exp: {
    /** Made by `passportGiftWindow`. */
    readonly window: EWindowType;
    readonly title: string;
    readonly giftType: EGuiGuFreelyGiftType;
    readonly isZeroSoldOut?: boolean;
  };
}
