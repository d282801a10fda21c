import { beforeAll, expect, test } from 'vitest';
import { packWorld } from '#content/compiler/packWorld';
import { world } from '#content/world';
import { dal } from '#core/dal';
import {
  EAttributeType as Attr,
  ECampAttributeType,
  ECampType as Camp,
  EClimbType,
  EContractRuleType,
  EFateTravelType,
  EFormationRecommendType,
  EGatePassKind,
  EGatePassType,
  EGeniusType,
  EGiftOpenControlSystemType,
  EGrowFundType,
  EHeadResType,
  ELegendArenaGradeType,
  EMonthFundType,
  ENoviceSignType,
  EnumVipBenefitCode,
  EOutlineType,
  EQualityType,
  ERankType,
  ERecommendGiftType,
  ERecruitAchievementKind,
  ERecruitAchievementType,
  ERoleEquipPlayType,
  ERoleEquipType,
  ESevenDayType,
  EShopType,
  ETrilifeSeasonType,
  EWeekMonthGiftType,
  TaskEnum,
} from '#enums';
import { startEngine } from '#testing';
import { configBundle } from '../configBundle';
import type { TemplateBase } from '../TemplateBase';
import { Tploader } from '../Tploader';

type Member = { [M in keyof Tploader]: Tploader[M] extends TemplateBase ? M : never }[keyof Tploader];

/** Something that is true of every table of the sample world, found the way the game looks for it. */
const truths: { readonly [M in Member]: (table: Tploader[M]) => unknown } = {
  activity: t => t.getTpl(1).activityId() === 1,
};

beforeAll(async () => {
  const engine = startEngine();
  const { bytes } = packWorld(world);
  engine.platform.answer = () => bytes;
  engine.assets.bundles.register('ConfigTable', configBundle('ConfigTable.bin'));
  dal.compose({ tploader: Tploader });
  dal.init();
  await dal.tploader.loadTemplates();
});

test('every table of the sample world is found under its keys', () => {
  expect(dal.tploader.loadError).toBeUndefined();
  const ask = <M extends Member>(member: M) => truths[member](dal.tploader[member]);
  expect((Object.keys(truths) as Member[]).filter(member => !ask(member))).toEqual([]);
});
