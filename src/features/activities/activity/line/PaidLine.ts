import type { tpl } from '#config/schema';
import type { RewardItem } from '#core/text/rewards';
import type { Picture } from '#engine';
import type { EGuiGuFreelyGiftType, EWindowType } from '#enums';
import type { RewardLine, TwoLineStep } from '#ui/items/lines';
import { WindowKit } from '#ui/kit/WindowKit';
import { passOf } from '../lists/buying';

/** The pass of a line of rewards, and the two windows that sell it. */
export interface PaidLine {
  readonly giftType: EGuiGuFreelyGiftType;
  /** Their files are `LineClaimWindow` and `LinePassWindow`. */
  readonly claimWindow: EWindowType;
  readonly passWindow: EWindowType;
  /** The offer's picture, of the size `OFFER_PICTURE`, and the language key of the rich text on it. */
  readonly picture: () => Picture;
  readonly pitch: string;
}

/** One day or row of a line. */
export interface LineStep {
  /** The caption of the day or row, translated already. */
  readonly title: string;
  readonly free: RewardLine;
  readonly paid: RewardLine;
  readonly isBought: boolean;
  claim(): void;
}

/** Whether a day or row, once reached, still has something to give: the paid reward counts with the pass alone. */
export const hasReward = ({ free, paid, isBought }: Pick<TwoLineStep, 'free' | 'paid' | 'isBought'>): boolean =>
  !free.isClaimed || (isBought && paid?.isClaimed === false);

export interface LineClaimData extends LineStep {
  readonly pass: tpl.GuiGuFreelyGift;
}

/** What the two rows of the pass window hold. */
export interface LineSums {
  readonly all: readonly RewardItem[];
  readonly note?: string;
  readonly earned: readonly RewardItem[];
  /** The first row holds the free line alone. */
  readonly isAllFree?: boolean;
  /** A language key, where the second row is more than what the pass pays at once. */
  readonly earnedHeading?: string;
}

export interface LinePassData extends LineSums, Pick<PaidLine, 'picture' | 'pitch'> {
  readonly pass: tpl.GuiGuFreelyGift;
}

export function openClaimWindow(actId: number, line: PaidLine, step: LineStep): void {
  const data: LineClaimData = { ...step, pass: passOf(actId, line.giftType) };
  WindowKit.instance.OpenWindow<EWindowType>(line.claimWindow, data);
}

export function openPassWindow(
  actId: number,
  { giftType, passWindow, picture, pitch }: Omit<PaidLine, 'claimWindow'>,
  sums: LineSums,
): void {
  const data: LinePassData = { ...sums, picture, pitch, pass: passOf(actId, giftType) };
  WindowKit.instance.OpenWindow<EWindowType>(passWindow, data);
}
