import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable('sign', {
  [EWindowType.NORMAL_SIGN_VIEW]: fullWindow(() => import('./NormalSignView')),
});
