import { RedPointCompBase } from '#ui/redpoint/RedPointCompBase';

/** Keys that begin with "huaDengStreet". */
export class RedPointHuaDengStreet extends RedPointCompBase {}

/** Keys that begin with "wishList". */
export class RedPointWishList extends RedPointCompBase {}
