import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "preachArea". */
export class RedPointPreachArea extends RedPointCompBase {}
