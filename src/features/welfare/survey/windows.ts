import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('survey', {
  [EWindowType.ANSWER_POP_WINDOW]: popup(() => import('./GameAnswerPopWindow')),
  [EWindowType.ANSWER_MAIN_WINDOW]: fullWindow(() => import('./GameAnswerMainWindow')),
});
