import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('cards', { [EWindowType.WELFARE_POP]: popup(() => import('./WelfarePopWindow')) });
