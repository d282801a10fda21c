import { UserService } from '#protocol/user';
import type { Feature } from '#server/frame/GameServer';
import { notices } from '#server/notices';

export const gameNotices: Feature = player => {
  const user = player.service(UserService);
  const push = () =>
    user.GetGameNoticeResponse({
      infos: notices.map(({ title, content }, i) => ({ id: i + 1, title, context: content })),
    });
  user.on('GetGameNoticeRequest', push);
  return push;
};
