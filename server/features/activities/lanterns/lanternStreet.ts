import { EActivityType, EGuiGuFreelyGiftType as Gift, SystemFunctionIdDefine } from '#enums';
import { ActivityService } from '#protocol/activity';
import type { Feature } from '#server/frame/Feature';
import type { Player } from '#server/frame/Player';
import { allowRun, type Run } from '../runs';
import { boardOf, drawCard, rollDice } from './board';
import { chooseFinalAward, claimStarAward, roundInfo } from './rounds';

const STREET = EActivityType.WITCH_ADVENTURE;

function advInfo(player: Player, run: Run) {
  const { levels, ...board } = boardOf(player, run);
  const gridLevels = Object.entries(levels).map(([gridIdx, level]) => ({ v1: Number(gridIdx), v2: level }));
  return { ...board, ...roundInfo(player, run), gridLevels };
}

/** Tasks and login days pay dice, which walk a piece along a street of stalls. */
export const lanternStreet: Feature = {
  activity: {
    type: STREET,
    functionId: SystemFunctionIdDefine.HUA_DENG_STREET,
    gifts: [Gift.STREET_LOGIN_PASS, Gift.STREET_DICE, Gift.STREET_GIFT],
    loginDays: { pass: Gift.STREET_LOGIN_PASS },
    record: (player, run) => ({ advInfo: advInfo(player, run) }),
  },

  serve(player) {
    const service = player.service(ActivityService);
    service.on('RollDiceReq', ({ actId, dice }) => {
      const run = allowRun(player, actId, STREET);
      const roll = rollDice(player, run, dice);
      service.RollDiceResp({ actId, advInfo: advInfo(player, run), ...roll });
    });
    service.on('RandomEventReq', ({ actId, index }) => {
      const run = allowRun(player, actId, STREET);
      const posEvent = drawCard(player, run, index);
      service.RandomEventResp({ actId, advInfo: advInfo(player, run), posEvent, idx: index });
    });
    service.on('SelectStarAwardReq', ({ actId, index }) => {
      const run = allowRun(player, actId, STREET);
      chooseFinalAward(player, run, index);
      service.SelectStarAwardResp({ actId, advInfo: advInfo(player, run) });
    });
    service.on('GetAdventureStarAwardReq', ({ actId, id }) => {
      const run = allowRun(player, actId, STREET);
      claimStarAward(player, run, id);
      service.GetAdventureStarAwardResp({ actId, advInfo: advInfo(player, run) });
    });
  },
};
