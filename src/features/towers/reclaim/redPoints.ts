import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "openRecalim". */
export class RedpointOpenRecalim extends RedPointCompBase {
  /** A box of stars can be opened in the chapter; 0 asks for any. */
  checkRedPointCanDraw(_chapterId = 0): boolean {
    return false;
  }

  /** Something can still be gathered today. */
  checkCanCollectRed(): boolean {
    return false;
  }
}
