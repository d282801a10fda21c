import { EWindowType } from '#enums';
import { fullWindow, popup, windowTable } from '#ui/kit/WindowTable';

export default windowTable('friend', {
  [EWindowType.FRIEND]: fullWindow(() => import('./lists/FriendWindow')),
  [EWindowType.FRIEND_ADD]: popup(() => import('./add/FriendAddWindow')),
  [EWindowType.FRIEND_JUBAO]: popup(() => import('./card/FriendJubaoWindow')),
  [EWindowType.FRIEND_INFO]: popup(() => import('./card/ViewOthersWindow')),
});
