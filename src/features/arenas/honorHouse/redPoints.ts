import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "honorHouse". */
export class RedPointHonorHouse extends RedPointCompBase {}
