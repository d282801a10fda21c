import type { tpl } from '#config/schema';
import { hostOf } from '../host/HostPortrait';

const LAMP_BEARER = 4;

/** The role that fronts the street, and walks it as the piece. */
export const lampBearer = (): tpl.RoleTpl | undefined => hostOf({ showRole: LAMP_BEARER });
