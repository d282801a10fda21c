import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "redPointEra". */
export class RedPointEraSpace extends RedPointCompBase {
  /** Something waits in the story of this character. */
  checkCharacterRedPoint(_characterId: number): boolean {
    return false;
  }
}
