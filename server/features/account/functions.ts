import { ServerSwitchService } from '#protocol/serverSwitch';
import type { Feature } from '#server/frame/Feature';

/** Functions that the server closes for everybody. */
export const functions: Feature = {
  serve(player) {
    const switches = player.service(ServerSwitchService);
    return () => {
      const infos = Array.from(player.server.switches.functions, ([switchType, open]) => ({ switchType, open }));
      switches.GetServerSwitchListMsg({ infos });
    };
  },
};
