import { setBattleHonorHouseConfigPvp } from '#battle/fightTypes/honorHouse';
import { setBattleConfigMystical } from '#battle/fightTypes/mystical';
import { Item, stageId } from '#content/ids';
import { reclaimStageData } from '#content/towers/reclaim/stages';
import { dal } from '#core/dal';
import { resource } from '#core/text/rewards';
import { EFightType, EHeadResType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { traveller } from '#server/progress/Progress';
import { fightAlone, fightUnseen, makeUpBattle, RIVAL, showMadeUp } from './testing/results';

const won = { result: 1 };
const lost = { result: 0 };

const goods = (count: number) => [
  resource(EHeadResType.COIN, 120_000),
  ...[Item.RECRUIT_TICKET, Item.BREAKTHROUGH_PILL, Item.WISH_TICKET]
    .slice(0, count - 1)
    .map(itemId => ({ type: EHeadResType.GOODS, itemId, number: 3 })),
];

const winNextStage = { as: traveller, open: () => fightUnseen(dal.fight.nextStageId) };

/** Results of the campaign come from real fights, those of the other modes are made up. */
export const exhibits: Exhibits = {
  BATTLE_RESULT: winNextStage,
  BATTLE_DAMAGE_INFO: { ...winNextStage, taps: ['BtnRecord'] },
  ResultDefeat: { ...winNextStage, prepare: fightAlone },
  ResultTeams: () =>
    showMadeUp(EFightType.XYT, { waves: [{ ...won, itemlist: goods(3) }, lost, { ...won, itemlist: goods(4) }] }),
  ResultTeamStatistics: {
    open: () => showMadeUp(EFightType.XYT, { waves: [won, lost, won] }),
    taps: ['BtnRecord'],
  },
  ResultBoss: () => showMadeUp(EFightType.KLZD, { waves: [{ ...lost, itemlist: goods(2) }] }),
  ResultDamageBoxes: () =>
    showMadeUp(EFightType.KLZD, {
      waves: [lost],
      setUp(setUp) {
        setUp.damageSteps = [5000, 20_000, 400_000].map(damage => ({ damage, rewards: goods(2) }));
      },
    }),
  ResultMissedStar: () =>
    showMadeUp(EFightType.PVE, { waves: [{ result: 1 + 2, id: stageId(2, 10), itemlist: goods(4) }] }),
  ResultReclaim: () => {
    const [{ id }] = reclaimStageData;
    return showMadeUp(EFightType.TYPE_RECLAIM, { waves: [{ result: 1 + 4, id, itemlist: goods(3) }] });
  },
  ResultMystical: () =>
    showMadeUp(EFightType.MYSTICAL, {
      waves: [lost],
      setUp: setUp => setBattleConfigMystical(setUp, dal.tploader.mysticalTpl.getTpl(1)!),
    }),
  ResultSwordPeak: () => showMadeUp(EFightType.PVP, { waves: [{ ...won, score: 18, itemlist: goods(2) }] }),
  ResultLegendArena: () =>
    showMadeUp(EFightType.TYPE_LEGEND_ARENA, {
      waves: [{ ...won, score: 24 }, lost, won],
      setUp: setUp => Object.assign(setUp, { isHideMultiTab: true }),
      isDefended: true,
    }),
  ResultHonorHouse: () => showMadeUp(EFightType.HONOR, { waves: [won, lost, won] }),
  HONOR_HOUSE_FIGHT_RESULT: {
    makeUp() {
      const player = { ...RIVAL, playerId: RIVAL.unitId, power: 0 };
      makeUpBattle(EFightType.HONOR, {
        waves: [won, lost],
        setUp: setUp => setBattleHonorHouseConfigPvp(setUp, undefined, player),
      });
    },
  },
};
