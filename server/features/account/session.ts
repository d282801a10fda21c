import { LoginService } from '#protocol/login';
import { dayOf } from '#server/frame/days';
import type { Feature } from '#server/frame/GameServer';
import { pushRecord, record } from '#server/owned/record';

export const session: Feature = player => {
  const { server } = player;
  const login = player.service(LoginService);
  login.on('HeartBeatRequest', () => {
    login.HeartBeatResponse();
    // Whoever plays on past midnight is told what the new day brings.
    if (record(player).loginDay !== dayOf(server.now())) player.pushState();
  });
  return () => {
    const known = record(player);
    const today = dayOf(server.now());
    if (known.loginDay !== today) {
      known.keepLoginNum = known.loginDay === today - 1 ? known.keepLoginNum + 1 : 1;
      known.loginDay = today;
    }
    pushRecord(player);
  };
};
