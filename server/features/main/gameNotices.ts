import { UserService } from '#protocol/user';
import type { Feature } from '#server/frame/Feature';
import { notices } from '#server/notices';

export const gameNotices: Feature = {
  serve(player) {
    const user = player.service(UserService);
    const push = () =>
      user.GetGameNoticeResponse({
        infos: notices.map(({ title, content }, i) => ({ id: i + 1, title, context: content })),
      });
    user.on('GetGameNoticeRequest', push);
    return push;
  },
};
