import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "mail". */
export class RedPointMail extends RedPointCompBase {}
