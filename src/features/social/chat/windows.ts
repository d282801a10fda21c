import { EWindowType } from '#enums';
import { popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable(
  'NewChat',
  {
    [EWindowType.CHAT_GUILDRANK_VIEW]: popup(() => import('./help/ChatHelpRankWindow')),
    [EWindowType.CHAT_REWARD_POP]: popup(() => import('./help/ChatGuildHelpChooseView')),
    [EWindowType.CHAT_HELP_RECORDS]: popup(() => import('./help/GuildRecordListView')),
    [EWindowType.CHAT_TEST_GM]: popup(() => import('./window/ChatTestWindow')),
  },
  () => import('./bundle'),
);
