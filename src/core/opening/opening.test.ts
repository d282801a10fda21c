/*
 * Checks the opening rules and the benefit sum against small fixture tables and one fixture
 * player, both installed in `dal` by `begin`. The engine and the models are set up anew before
 * each test, with the clock at `NOW`. A test that needs another player calls `begin` again with
 * the models to replace. The expected results follow from the fixture figures, so changing a
 * level, a row or a rule value there shifts results in several tests.
 */
import { beforeEach, expect, test } from 'vitest';
import { EContractRuleType, type EnumVipBenefitCode, EFunctionOpenType as Kind } from '#enums';
import { startEngine } from '#testing';
import { CompBase } from '../CompBase';
import { dal } from '../dal';
import { DAY } from '../time/units';
import { checkCondition } from './conditions';
import {
  FunctionOpenConditionDetection,
  FunctionOpenConditionDetectionMore,
  FunctionOpenConditionDetectionStr,
} from './FunctionOpenConditionDetection';
import { PrivilegeInfo } from './PrivilegeInfo';
import { GetNeedOpenSystemOpenWindow1 } from './towerFunctions';

/**
 * Noon in local time, because the server-day rule also finds its midnight in local time.
 */
const NOW = new Date(2024, 0, 10, 12).getTime();
const CODE = 3303 as EnumVipBenefitCode;

type Fields = Readonly<Record<string, unknown>>;
type Row = readonly [type: Kind, value: number, value2?: number];

/** A table row whose fields are read by calling them. */
const row = (fields: Fields) => Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, () => value]));
/**
 * No rows give null, which the opening check must treat like an empty list.
 */
const conditions = (rows?: readonly Row[]) =>
  rows ? rows.map(([type, value, value2 = 0]) => row({ type, value, value2 })) : null;
const rule = (benefitValue: number, more: Fields = {}) => row({ benefitValue, valueType: 1, ...more });

/**
 * Judged for a player of level 5 and VIP level 5. Function 5 has only a condition without a
 * message, function 6 fails its first list but meets the second, and function 7 meets its
 * condition while the server keeps it closed.
 */
const functions: Readonly<Record<number, { all?: readonly Row[]; any?: readonly Row[] }>> = {
  1: {
    all: [
      [Kind.LEVEL, 5],
      [Kind.VIP_LEVEL, 3],
    ],
  },
  2: {
    all: [
      [Kind.LEVEL, 10],
      [Kind.VIP_LEVEL, 9],
    ],
  },
  3: {
    any: [
      [Kind.LEVEL, 10],
      [Kind.VIP_LEVEL, 5],
    ],
  },
  4: {
    any: [
      [Kind.LEVEL, 10],
      [Kind.VIP_LEVEL, 9],
    ],
  },
  5: { any: [[Kind.MONEY_SPENT, 999]] },
  6: { all: [[Kind.LEVEL, 10]], any: [[Kind.VIP_LEVEL, 5]] },
  7: { all: [[Kind.LEVEL, 1]] },
};

/**
 * These rows give their conditions by index, unlike the arrays of `getOpenCondition`. An index
 * past the end gives undefined.
 */
const opening = (all: Parameters<typeof conditions>[0] & {}, any: typeof all = []) => ({
  condition1: (i: number) => conditions(all)![i],
  condition2Length: () => any.length,
  condition2: (i: number) => conditions(any)![i],
});

const tables = {
  functionOpenTpl: {
    getOpenCondition: (id: number) => ({
      condition1: conditions(functions[id]?.all),
      condition2: conditions(functions[id]?.any),
    }),
    getFunctionOpenTplList: () => [
      opening([[Kind.STAGE, 5]]),
      opening([[Kind.ENDLESS_TOWER, 5, 3]]),
      opening([[Kind.STAGE, 6]], [[Kind.ENDLESS_TOWER, 2]]),
    ],
  },
  stageDataTpl: { getStageDataTpl: (id: number) => (id < 200 ? row({ id, stagename: `1-${id}` }) : null) },
  climbTpl: { getTplById: (id: number) => (id === 31 ? row({ layer: 7 }) : null) },
  miniGameStageTpl: { getTpl: () => row({ name: 8001 }) },
  desTpl: { getDesc: (id: number) => (id === 8001 ? '迷阵' : null) },
  uiLang: {
    // Keys containing "function" return themselves with two placeholders, so a test can see which
    // key was used and what was filled in.
    getLang: (key: string) =>
      key === 'RoleQualityStr.6' ? '金丹' : key.includes('function') ? `${key}:{0},{1}` : null,
  },
  vipRuleTpl: { getVipRule: (_: number, level: number) => (level === 5 ? rule(2) : null) },
  gmRuleTpl: { lastLevel: 1002, getGmRule: (_: number, level: number) => (level <= 1002 ? rule(1) : null) },
  contractRuleTpl: {
    // A card rule is worth 10, a rank rule 100 and a medal rule 1000, beside 2 for VIP and 1 for a
    // GM grade, so a sum shows which sources took part.
    getRule: () => rule(10),
    getTplByConfigAndType: (type: EContractRuleType) =>
      type === EContractRuleType.TOP_RANK ? rule(100, { contractId: 202 }) : null,
    getRuleForId: (id: number) => rule(1000, { benefitCode: id === 1 ? CODE : 0 }),
  },
  guildMissionTpl: {
    getBadgeList: () => [0, 1, 2],
    // Medal 1 has level 2 and so reads the middle row, where only id 1 carries `CODE`. The rows
    // beside it name id 1 twice, so reading the wrong row would add 2000 instead of 1000.
    getTplListByType: (medal: number) =>
      [
        [1, 1],
        [1, 2],
        [1, 1],
      ].map(ids => row({ privilegeArray: medal === 1 ? ids : [] })),
  },
};

const player = {
  session: {
    timeDifference: 0,
    vipLevel: 5,
    playerInfo: { level: 5, openTime: NOW - 2 * DAY, registDay: 3, rechargeMax: 600 },
  },
  serverFunction: {
    getFunctionInfo: (id: number) => ({ 7: { open: false }, 8: { open: false }, 9: { open: true } })[id],
  },
  fight: { currentMapStageData: { infos: [{ stageId: 100 }] } },
  climb: { getClimbInfoByType: () => ({ climbId: 31 }) },
  recharge: {
    // Card 201 has time left but a `beginTime` of -1, so it does not count as held.
    getPassCardInfo: (id: number) =>
      ({ 201: { beginTime: -1, endTime: NOW + DAY }, 202: { beginTime: 0, endTime: NOW + DAY } })[id],
  },
  endlessTower: {
    endlessTowerInfo: { level: 5, layerIdList: [1, 2, 3] },
    getEndlessTowerLayerName: (level: number, layer: number) => `黄金${level}·${layer}`,
  },
  role: { getAllRoleInfo: () => new Map([4, 6, 6].map((quality, id) => [id, { info: { quality } }])) },
  miniGame: { stageIds: [21] },
  guild: {
    myGuildInfo: undefined as object | undefined,
    checkGuildMadalActive: (medal: number) => ({ level: 3 - medal }),
  },
  privilege: { gmVip: { gmVipInfo: undefined as object | undefined } },
  rank: {
    getRankVals: (): { rank: number } | undefined => undefined,
    topRankBaseConfigDatas: [{ rankType: 202, functionId: 1 }],
  },
};

/** Puts these models into the hub in place of the real ones. */
function begin(models: Readonly<Record<string, object>> = {}) {
  // Later entries win, and a model is replaced whole, not merged. A test that changes one field
  // must therefore spread the rest of that model itself.
  const entries = Object.entries({ tploader: tables, ...player, ...models });
  const classes = entries.map(([name, members]) => [
    name,
    class extends CompBase {
      /**
       * The hub is composed of classes, so the members are copied onto the instance once the base
       * constructor has run.
       */
      constructor() {
        super();
        Object.assign(this, members);
      }
    },
  ]);
  dal.compose(Object.fromEntries(classes));
  dal.init();
  dal.tplLoadSuccess();
}

beforeEach(() => {
  startEngine().platform.time = NOW;
  begin();
});

test('each kind of condition holds from its value on', () => {
  // The player stands at stage 100. Stage 200 has no row and gets the "not found" text, guild
  // level 0 fails because there is no guild, and `TYPE19` holds for any value because it has no
  // test.
  const cases: [kind: Kind, holds: number[], fails: number[], message: string][] = [
    [Kind.STAGE, [100, 1], [101], '1-101'],
    [Kind.STAGE, [], [200], '关卡未找到'],
    [Kind.VIP_LEVEL, [5], [6], '6'],
    [Kind.LEVEL, [5], [6], '6'],
    [Kind.GUILD_LEVEL, [], [0], '0'],
    [Kind.SERVER_DAY, [1, 3], [4], '开服天数未达标'],
    [Kind.CLIMB_LAYER, [7], [8], '8'],
    [Kind.MINI_GAME, [21], [22], '迷阵'],
    [Kind.REGISTERED_DAYS, [3], [4], 'register.day.error'],
    [Kind.CARD, [202], [201, 203], ''],
    [Kind.MONEY_SPENT, [6], [7], ''],
    [Kind.SWITCH, [1], [0], ''],
    [Kind.TYPE19, [0, 9999], [], ''],
  ];
  for (const [kind, holds, fails, message] of cases) {
    // Kind and value are compared along with the result so that a failure names its case.
    for (const value of holds) expect([kind, value, checkCondition(kind, value).isOpen]).toEqual([kind, value, true]);
    for (const value of fails)
      expect([value, checkCondition(kind, value)]).toEqual([value, { isOpen: false, message }]);
  }
  // The player has cleared 3 layers on level 5. A lower level passes whatever its layers, the same
  // level needs enough layers, and a higher one fails even with 0.
  const towers: Row[] = [
    [Kind.ENDLESS_TOWER, 4, 9],
    [Kind.ENDLESS_TOWER, 5, 3],
    [Kind.ENDLESS_TOWER, 5, 4],
    [Kind.ENDLESS_TOWER, 6, 0],
  ];
  expect(towers.map(([kind, value, value2]) => checkCondition(kind, value, value2).isOpen)).toEqual([
    true,
    true,
    false,
    false,
  ]);
  expect(checkCondition(Kind.ENDLESS_TOWER, 5, 4).message).toBe('5-4');
  // The roles have qualities 4, 6 and 6, so two reach 6 but not three.
  expect([2, 3].map(count => checkCondition(Kind.ROLE_QUALITY, 6, count).isOpen)).toEqual([true, false]);
});

test('the server opens on the midnight of its first day', () => {
  const openTime = new Date(2024, 0, 10, 11, 59).getTime();
  begin({ session: { ...player.session, playerInfo: { openTime } } });
  // The realm opened one minute ago, yet 12 hours count since midnight: enough for day 1, which
  // needs none, but not for day 2, which needs 24.
  expect([1, 2].map(day => checkCondition(Kind.SERVER_DAY, day).isOpen)).toEqual([true, false]);
});

test('a player without any progress has nothing open', () => {
  const nobody = {
    session: { timeDifference: 0, vipLevel: 0 },
    fight: {},
    endlessTower: {},
    climb: { getClimbInfoByType() {} },
  };
  begin(nobody);
  // `SERVER_DAY` is not among these: a missing opening time counts as 0, which lies so far back
  // that the condition would hold.
  for (const kind of [
    Kind.STAGE,
    Kind.VIP_LEVEL,
    Kind.LEVEL,
    Kind.GUILD_LEVEL,
    Kind.CLIMB_LAYER,
    Kind.REGISTERED_DAYS,
    Kind.MONEY_SPENT,
    Kind.ENDLESS_TOWER,
  ]) {
    expect([kind, checkCondition(kind, 1).isOpen]).toEqual([kind, false]);
  }
});

test('a function needs all of its first conditions and one of its second ones', () => {
  const open = { isOpen: true, message: '' };
  // When several conditions fail, the first list reports its first failure (10 for function 2) and
  // the second list its last (9 for function 4). A met condition of the second list leaves its
  // message in an open verdict, as with 3 and 6.
  const cases: [id: number, verdict: object][] = [
    [1, open],
    [2, { isOpen: false, message: '10' }],
    [3, { isOpen: true, message: '5' }],
    [4, { isOpen: false, message: '9' }],
    [5, open],
    [6, { isOpen: true, message: '5' }],
    [7, { isOpen: false, message: '功能暂未开放' }],
    [9, open],
    [99, open],
  ];
  for (const [id, verdict] of cases) expect([id, FunctionOpenConditionDetection(id)]).toEqual([id, verdict]);
  expect(FunctionOpenConditionDetection(1, false, 8).isOpen).toBe(false);
  // The switch id takes the place of the function's own id in the server lookup, so the closed
  // entry 7 is not consulted.
  expect(FunctionOpenConditionDetection(7, false, 9).isOpen).toBe(true);
});

test('on request the reason is a sentence', () => {
  expect(FunctionOpenConditionDetection(2, true).message).toBe('common_function_openlevel:10,{1}');
  // This kind has no sentence of its own and falls back to the key built from its number.
  expect(checkCondition(Kind.SERVER_DAY, 9, 0, true).message).toBe('common.function.7:开服天数未达标,{1}');
  expect(checkCondition(Kind.ROLE_QUALITY, 6, 2, true).message).toBe('common.function.23:金丹,2');
});

test('condition texts name any or all of several conditions', () => {
  // "3_10" fails and "2_5" holds, which is enough with "|" but not with "&". The third number of
  // "22_5_4" is passed on as `value2`.
  const cases = {
    '': true,
    '0': true,
    '3_10|2_5': true,
    '3_10&2_5': false,
    '3_5&2_5': true,
    '22_5_4': false,
    '1_100': true,
  };
  for (const [text, isOpen] of Object.entries(cases)) {
    expect([text, FunctionOpenConditionDetectionStr(text)]).toEqual([text, isOpen]);
    expect(FunctionOpenConditionDetectionMore(text)).toEqual({ isOpen, message: '' });
  }
});

test('the tower opens the functions that ask for it, be it in place of a stage', () => {
  // The row with only a stage is left out. The third row counts through its second list, though
  // the value read here, 6, is that of its stage.
  expect(GetNeedOpenSystemOpenWindow1().map(one => one.condition1(0)!.value())).toEqual([5, 6]);
});

test('a benefit adds up over everything that grants it', () => {
  const value = (models: Readonly<Record<string, object>>) => {
    begin(models);
    return PrivilegeInfo(CODE).value;
  };
  const card = (endTime: number) => ({ recharge: { getPassCardInfo: () => ({ beginTime: 0, endTime }) } });
  const first = { ...player.rank, getRankVals: () => ({ rank: 1 }) };
  expect(value({})).toBe(2);
  expect(value({ privilege: { gmVip: { gmVipInfo: { level: 1002 } } } })).toBe(4);
  // Same sum as for level 1002, since grades stop at the table's last level.
  expect(value({ privilege: { gmVip: { gmVipInfo: { level: 2 ** 31 - 1 } } } })).toBe(4);
  // The card must end later than now: one millisecond ahead adds its 10, while ending at this very
  // moment adds nothing.
  expect([value(card(NOW + 1)), value(card(NOW)), value(card(-1))]).toEqual([12, 2, 2]);
  expect(value({ rank: first })).toBe(102);
  // Function 2 is closed to this player, so first place alone does not bring the 100.
  expect(value({ rank: { ...first, topRankBaseConfigDatas: [{ rankType: 202, functionId: 2 }] } })).toBe(2);
  expect(value({ guild: { ...player.guild, myGuildInfo: { level: 1 } } })).toBe(1002);
  begin({ session: { ...player.session, vipLevel: 0 } });
  expect(PrivilegeInfo(CODE)).toEqual({ value: 0, valueType: 0 });
});
