import { ErrorCode } from '#enums';
import { GeneralService } from '#protocol/general';
import type { Feature } from '#server/frame/Feature';
import { allow } from '#server/frame/Refusal';
import { playerState } from '#server/frame/state';

/** A newcomer is told to watch: without auto nobody would cast. */
const settings = playerState('battleSettings', () => ({ speedIndex: 0, isAuto: true, firstFailStatus: 0 }));

/** How fast battles run, and whether the first lost one was talked about. */
export const battleSettings: Feature = {
  serve(player) {
    const general = player.service(GeneralService);
    const pushSpeed = () => general.SaveBattleSpeedResponse(settings(player));
    const pushFirstFail = () => general.SendFirstFailStatusMsg({ status: settings(player).firstFailStatus });
    general.on('SaveBattleSpeedRequest', ({ speedIndex, isAuto }) => {
      allow(speedIndex >= 0, ErrorCode.ERROR_PARAMETER);
      Object.assign(settings(player), { speedIndex, isAuto });
      pushSpeed();
    });
    general.on('UpdateFirstFailStatusRequest', () => {
      settings(player).firstFailStatus = 1;
      pushFirstFail();
    });
    return () => {
      pushSpeed();
      pushFirstFail();
    };
  },
};
