import { BundleDefine } from '#core/assets/BundleDefine';
import { windowTable } from '#ui/kit/WindowTable';

export default windowTable(BundleDefine.MENU_FRAME, {}, () => import('./bundle'));
