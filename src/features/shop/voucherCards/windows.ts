import { EWindowType } from '#enums';
import { fullWindow, windowTable } from '#ui/kit/WindowTable';

export default windowTable('voucherCards', {
  [EWindowType.VOUCHER_PRIVILEGE_VIEW]: fullWindow(() => import('./VoucherPrivilegeMainView')),
});
