import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "adventureNews". */
export class RedPointAdventureNews extends RedPointCompBase {}
