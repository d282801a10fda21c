import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EHeadResType, EnumVipBenefitCode } from '#enums';
import { startEngine } from '#testing';
import { fastIdleOffer, idleCap, idleRates, idleTime, idleTipKey } from './idle';

const VIP = 3;

beforeEach(() => void startEngine());

const tables = () =>
  loadTables({
    stageData: [{ id: 1, hangUpLimit: 600, hangupExp: 100, hangupMoney: 7 }],
    vipRule: [
      { vipLevel: VIP, benefitCode: EnumVipBenefitCode.IDLE_TIME, benefitValue: 300 },
      { vipLevel: VIP, benefitCode: EnumVipBenefitCode.PAID_FAST_IDLES, benefitValue: 2 },
    ],
    recoverResource: [{ id: 1, init: 1, max: 3, costType: EHeadResType.LING_SHI, price: [10, 20, 30] }],
    constants: { 'lilian.stage.target.desc': '10_501|20_502|10_503' },
  });

test('the cap takes the rule of exactly the VIP level, and no time counts beyond it or before the first win', async () => {
  const rows = await tables();
  const stage = rows.stageDataTpl.getStageDataTpl(1);
  expect([VIP, VIP + 1].map(level => idleCap(rows, stage, level))).toEqual([900_000, 600_000]);
  expect([1_999, 900_999, 5e6, 0].map(now => idleTime(1000, now, 900_000))).toEqual([999, 899_999, 900_000, 0]);
  expect(idleTime(0, 5e6, 900_000)).toBe(0);
});

test('rates are raised and rounded down, and what a stage does not bring has no line', async () => {
  const stage = (await tables()).stageDataTpl.getStageDataTpl(1);
  const amounts = (raise: number) => idleRates(stage, raise).map(({ number }) => number);
  expect([0, 1500, 2500, 3333].map(amounts)).toEqual([
    [100, 7],
    [115, 8],
    [125, 8],
    [133, 9],
  ]);
  expect(idleRates(null, 2500)).toEqual([]);
});

test('the tip is that of the first bound ahead; a bound that is named twice has its last text', async () => {
  const rows = await tables();
  expect([10, 15, 25].map(stageId => idleTipKey(rows, stageId))).toEqual([503, 502, 0]);
});

test.each([
  { fastNum: 0, fastBuyNum: 0, freeLeft: 2, paidLeft: 5, price: 10 },
  { fastNum: 3, fastBuyNum: 1, freeLeft: 0, paidLeft: 4, price: 20 },
  { fastNum: 6, fastBuyNum: 4, freeLeft: 0, paidLeft: 1, price: 30 },
  { fastNum: 9, fastBuyNum: 5, freeLeft: 0, paidLeft: 0, price: 30 },
])('after $fastNum fast idles, $fastBuyNum of them bought', async ({ freeLeft, paidLeft, price, ...counts }) => {
  const offer = fastIdleOffer(await tables(), counts, { extraFree: 1, vipLevel: VIP });
  expect(offer).toMatchObject({ freeLeft, paidLeft, total: 7, price: { number: price } });
});
