/*
 * Checks lookups across many small tables: constants, function openings, privileges, titles,
 * resources and goods. Each test loads only the rows it needs, and many of them also ask for an id
 * or name that has no row, because callers depend on the defaults given then. Some results also
 * depend on row order or on whether a list is shared.
 */
import { beforeEach, expect, test } from 'vitest';
import { loadTables } from '#content/compiler/loadTables';
import { EContractRuleType, EFunctionOpenType, EHeadResType, type EnumVipBenefitCode, EQualityType } from '#enums';
import { startEngine } from '#testing';
import { ids } from '../testing';

/**
 * The cast lets a plain number stand in as a benefit code; the same one is used in all the rule
 * tables below.
 */
const CODE = 3303 as EnumVipBenefitCode;

beforeEach(() => {
  startEngine();
});

test('constants are a number, a text or a list of numbers', async () => {
  // Numbers and texts go into the same table, and each is read back by its own getter.
  const { constantTpl } = await loadTables({ constants: { 'guild.help': -5, days: '1|2|3', slots: '1,2,', none: '' } });
  expect(constantTpl.getConstantValue('guild.help')).toBe(-5);
  expect(constantTpl.getConstantValueList('days')).toEqual([1, 2, 3]);
  // The empty piece after the last comma counts as 0, so the list has three numbers.
  expect(constantTpl.getConstantValueList('slots', ',')).toEqual([1, 2, 0]);
  expect(constantTpl.getConstantValueList('none')).toEqual([]);
  // A missing name reads as 0 or as an empty text, and does not throw.
  expect([constantTpl.getConstantValue('lost'), constantTpl.getConstantValueStr('lost')]).toEqual([0, '']);
  expect(constantTpl.getConstantValueList('lost')).toEqual([]);
});

test('the next function is the one that a later stage opens', async () => {
  const stage = (value: number) => [{ type: EFunctionOpenType.STAGE, value }];
  // Function 3 has no notice and function 4 opens by level, so neither may be announced. Only
  // stage 20 has a name.
  const { functionOpenTpl, desTpl } = await loadTables({
    stageData: [{ id: 20, mapid: 1, stageid: 1, stagename: '1-1' }],
    functionOpen: [
      { id: 1, sort: 3, notice: 1, desc: '论剑', condition1: stage(30) },
      { id: 2, sort: 2, notice: 1, desc: '宗门', condition1: stage(99), condition2: stage(20) },
      { id: 3, sort: 1, condition1: stage(15) },
      { id: 4, sort: 1, notice: 1, condition1: [{ type: EFunctionOpenType.LEVEL, value: 50 }] },
    ],
  });
  const after = (stageId: number) => {
    const next = functionOpenTpl.getNextFunctionByStageId(stageId);
    // The `&&` passes null on when no function is left to open.
    return next && [next.stageStr, desTpl.getDesc(next.nameStr)];
  };
  // After stage 10 comes function 2, through the stage 20 of its second condition. After 20 comes
  // function 1 at stage 30, whose stage has no row and so no name. After 30 nothing follows: the
  // 99 in function 2's first condition does not count.
  expect([after(10), after(20), after(30)]).toEqual([['1-1', '宗门'], ['', '论剑'], null]);

  const { condition1, condition2 } = functionOpenTpl.getOpenCondition(2);
  expect([condition1, condition2].map(list => list?.map(one => one.value()))).toEqual([[99], [20]]);
  // A condition that is not set reads as null, and so do both for an unknown function.
  expect(functionOpenTpl.getOpenCondition(1).condition2).toBeNull();
  expect(functionOpenTpl.getOpenCondition(9)).toEqual({ condition1: null, condition2: null });
});

test('privilege rules are found by level or card and by code', async () => {
  // One code appears in three rule tables, so only the level, the card or the type can tell the
  // rows apart.
  const { gmRuleTpl, contractRuleTpl, vipRuleTpl, privilegeRuleTpl, gmVipTpl } = await loadTables({
    gmRule: [{ vipLevel: 1002, benefitCode: CODE, benefitValue: 7 }],
    vipRule: [{ vipLevel: 3, benefitCode: CODE, benefitValue: 8 }],
    contractRule: [
      { id: 1, contractId: 204, benefitCode: CODE },
      { id: 2, contractId: 101, benefitCode: CODE, type: EContractRuleType.TOP_RANK },
    ],
    privilegeRule: [
      { id: 1, benefitValue: 2500, valueType: 1 },
      { id: 2, benefitValue: 2500 },
    ],
    gmVip: [{ id: 1001 }, { id: 1002, packageBuy: '1001,1002' }, { id: 1003, packageBuy: '1001,1002' }],
  });
  expect([gmRuleTpl.getGmRule(CODE, 1002)?.benefitValue(), gmRuleTpl.getGmRule(CODE, 1001)]).toEqual([7, null]);
  expect(gmRuleTpl.lastLevel).toBe(1002);
  expect([vipRuleTpl.getVipRule(CODE, 3)?.benefitValue(), vipRuleTpl.getVipRule(CODE, 2)]).toEqual([8, null]);
  expect(contractRuleTpl.getRule(204, CODE)?.id()).toBe(1);
  // Here the type finds the rule without its card being known.
  expect(contractRuleTpl.getTplByConfigAndType(EContractRuleType.TOP_RANK, CODE)?.id()).toBe(2);
  // With value type 1 the 2500 is read as parts of ten thousand, giving 0.25; without it the
  // number stays as it is. An unknown id gives 0.
  expect([1, 2, 9].map(id => privilegeRuleTpl.getBenefitValueById(id, true))).toEqual([0.25, 2500, 0]);
  expect(privilegeRuleTpl.getBenefitValueById(1, false)).toBe(0);
  // Two rows share the same package text and the later one, 1003, is expected. A text without a
  // match gives a row whose id is 0, not null.
  expect(['1001,1002', '', '5'].map(text => gmVipTpl.getTplByPackageBuy(text).id())).toEqual([1003, 0, 0]);
});

test('titles are grouped in the order in which the file names their types', async () => {
  const { designationTpl } = await loadTables({
    designation: [
      { titleID: 5, type: 2 },
      { titleID: 3, type: 1 },
      { titleID: 4, type: 2 },
    ],
  });
  expect(designationTpl.typeList).toEqual([2, 1]);
  // Type 2 comes first because the file names it first, and title 5 stays ahead of 4: neither
  // types nor titles are sorted by number.
  expect([...designationTpl.typeMap]).toEqual([
    [2, [5, 4]],
    [1, [3]],
  ]);
  expect(designationTpl.getDesignationList()).toEqual([5, 3, 4]);
});

test('a list is new with every question, or always the table’s own', async () => {
  const { headTpl, loadingBgTpl, recoverResourceTpl } = await loadTables({
    headPicFrame: [{ id: 2 }, { id: 1 }],
    loadingBg: [{ stageId: 5 }],
    recoverResource: [
      { id: 1, resourceType: EHeadResType.SYCEE, costType: EHeadResType.COIN },
      { id: 2, resourceType: EHeadResType.SYCEE },
    ],
  });
  expect(ids(headTpl.getAllConfigs())).toEqual([2, 1]);
  // `toBe` compares identity, so this asks for two separate arrays that a caller may change, while
  // the backgrounds below must be one shared array.
  expect(headTpl.getAllConfigs()).not.toBe(headTpl.getAllConfigs());
  expect(loadingBgTpl.getLoadingBgList()).toBe(loadingBgTpl.getLoadingBgList());
  // Both rows restore the same resource, and the first one is expected.
  expect(recoverResourceTpl.getRecoverResourceInfo(EHeadResType.SYCEE)?.id()).toBe(1);
  // Coins appear only as a cost, which must not count as a match.
  expect(recoverResourceTpl.getRecoverResourceInfo(EHeadResType.COIN)).toBeNull();
});

test('things know their names, texts and qualities', async () => {
  const { GOODS, ROLE, COIN } = EHeadResType;
  // All three goods have id 3, so the type alone decides which table names them. Coins are named
  // by the row of their type, not by id 3.
  const { goodsGiftPackTpl } = await loadTables({
    item: [{ id: 3, name: '突破丹', details: '百脉如沸', quality: EQualityType.ZHUHUN }],
    role: [{ id: 3, name: '净莲', quality: EQualityType.NINGQI }],
    resourceType: [{ id: COIN, name: '铜钱', quality: EQualityType.LIANTI }],
    goodsGiftPack: [{ id: 1, goods: [GOODS, ROLE, COIN].map(type => ({ type, id: 3, num: 5 })) }],
  });
  const goods = goodsGiftPackTpl.getGoodsItemInfo(1);
  expect(goods.map(({ name, description, localQuality, amount }) => [name, description, localQuality, amount])).toEqual(
    [
      ['突破丹', '百脉如沸', 4, 5],
      ['净莲', '', 3, 5],
      ['铜钱', '', 2, 5],
    ],
  );
  // New options must replace the quality that was read from the table.
  goods[0].resetOptions({ quality: EQualityType.JINDAN });
  expect([goods[0].localQuality, goods[0].scale]).toEqual([EQualityType.JINDAN, 1]);
  // An unknown pack gives an empty list, so callers need no null check.
  expect(goodsGiftPackTpl.getGoodsItemInfo(2)).toEqual([]);
});
