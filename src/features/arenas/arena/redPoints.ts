import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "lunjianfeng". */
export class RedPointLunJianFeng extends RedPointCompBase {}
