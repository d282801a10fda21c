import { BundleDefine } from '#core/assets/BundleDefine';
import { windowTable } from '#ui/kit/WindowTable';

/** The three panels share nearly all their code, so one script serves the three bundles. */
export default [BundleDefine.DongTian, BundleDefine.XiuXing, BundleDefine.LunJian].map(bundle =>
  windowTable(bundle, {}, () => import('./bundle')),
);
