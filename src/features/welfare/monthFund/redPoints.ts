import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "welfareFund". */
export class RedPointFund extends RedPointCompBase {}

/** Keys that begin with "welfareGatePass". */
export class RedPointWelfareGatePass extends RedPointCompBase {}
