import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "returnRuins". */
export class RedPointReturnRuins extends RedPointCompBase {
  /** The box of a passed stage has not been opened. */
  checkRedPointInReturnsDraw(): boolean {
    return false;
  }

  /** A passed stage can be swept. */
  checkRedPointInReturnsSweep(): boolean {
    return false;
  }
}
