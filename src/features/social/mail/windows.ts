import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('mail', {
  [EWindowType.MAIL]: fullWindow(() => import('./MailWindow')),
  [EWindowType.MAIL_DETAIL]: popup(() => import('./MailDetailWindow')),
});
