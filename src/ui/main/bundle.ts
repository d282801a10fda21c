import { menuFrame } from './frame/MenuFrame';
import { roleHead2 } from './frame/RoleHead2';

/** The feature's prefabs by path, loaded when the first of them is needed. */
export default { prefabs: { MenuFrame: menuFrame, RoleHead2: roleHead2 } };
