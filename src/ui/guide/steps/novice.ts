import { EXiuXingType as Door, EGuideTipsType, ENoviceStepType as Step, EMenuFrameTabType as Tab } from '#enums';
import type { StepConfig } from './records';
import { tabSpot } from './Spot';
import { door, hint, press, type StepTable, talk, toTab, unfinished, unused } from './write';

// A mere "go on" is a `hint`, which blocks no touch: whoever wants to look round first may do so.
const battle = (text?: string) => hint('stageBattle', text, { way: [tabSpot(Tab.LI_LIAN)] });
const layer = (text?: string, more?: StepConfig) =>
  press('towerLayer', text, { way: ['close', tabSpot(Tab.ENDLESS_TOWER)], ...more });
const miniGame = press('miniGameStage', undefined, { way: [tabSpot(Tab.MINI_GAMES)], ...unfinished });
const miniGameWelcomes = ['guide.miniGame', 'guide.miniGameDog', 'guide.miniGamePerson'];
const miniGameReward = [press('miniGameReward', 'claim', { way: [tabSpot(Tab.MINI_GAMES)] })];
const nextMiniGame = [press(tabSpot(Tab.MINI_GAMES)), miniGame];

/** The first words. Whoever comes from the mini-games still has their map open, so the way leads out of that. */
const welcome = talk('mainScreen', 'welcome', { way: ['miniGameExit'] });
const pick = (text?: string) => press('lineupRole', text);
const pickTeam = press('lineupRole', 'pick', { isRepeated: true });
/** The first win is not dimmed. */
const won = press('resultWin', 'won', { isStrong: false, isScaleAni: false });
const drag = press('lineupDrag', 'drag', { isDoneByScreen: true });
const fight = (text?: string) => hint('lineupBattle', text, unfinished);

const recruitOne = [
  toTab(Tab.DONG_TIAN, 'shortHanded'),
  door(Door.ZHAO_MU, 'recruitHall'),
  press('recruitOne', 'recruitOne'),
];
export const recruitTen = [toTab(Tab.DONG_TIAN, 'tenTickets'), door(Door.ZHAO_MU), press('recruitTen', 'recruitTen')];
const roleCell = press('roleCell', 'pickRole');
/** Whoever has had the lessons of the first hour is not told whom to tap once more. */
const knownCell = press('roleCell');
export const upgrade = (text: string, atButton = 'upgrade', cell = roleCell) => [
  toTab(Tab.ROLE, text),
  cell,
  press('roleUpgrade', atButton),
];
export const equip = (text?: string, atButton = 'equip', cell = roleCell) => [
  toTab(Tab.ROLE, text),
  cell,
  press('roleEquip', atButton),
];
export const breakThrough = [toTab(Tab.ROLE), knownCell, press('roleBreak', 'breakThrough'), press('roleBreakConfirm')];
export const equipAgain = equip('equipAgain', 'wearBetter', knownCell);
export const upgradeAgain = upgrade('upgradeAgain', 'upgradeAll', knownCell);
export const rise = [unused, unused, toTab(Tab.DONG_TIAN, 'twins'), door(Door.PO_JING_TAI), press('riseCell', 'rise')];

/** Removes the way to the first index: the step before ends in the line-up, which nobody must be led out of. */
const afterBattle = ([first, ...rest]: StepConfig[]) => [{ ...first, way: [] }, ...rest];

/** The chains for newcomers; each step leads to the next one of its edition. */
export const noviceTable: StepTable = {
  [Step.MINI_GAME_1]: [{ ...miniGame, tipsType: EGuideTipsType.TIPS_BOX, tipsText: miniGameWelcomes }],
  [Step.MINI_GAME_2]: [miniGame],
  [Step.ROLE_SELECT_1]: [unused],
  [Step.MINI_GAME_3]: nextMiniGame,
  [Step.MINI_GAME_4]: nextMiniGame,
  [Step.MINI_GAME_REWARD_1]: miniGameReward,
  [Step.MINI_GAME_5]: nextMiniGame,
  [Step.MINI_GAME_6]: nextMiniGame,
  [Step.ROLE_SELECT_2]: [unused],
  [Step.MINI_GAME_7]: nextMiniGame,
  [Step.MINI_GAME_8]: nextMiniGame,
  [Step.MINI_GAME_REWARD_2]: miniGameReward,

  [Step.BATTLE_STAGE_1_1]: [welcome, battle('firstStage'), pickTeam, fight('fight'), won],
  [Step.RECRUIT]: recruitOne,
  [Step.BATTLE_STAGE_1_2]: [unused, toTab(Tab.LI_LIAN, 'backToRoad'), battle(), pick('pickRecruit'), fight()],
  [Step.ROLE_UPGRADE]: upgrade('growStronger'),
  [Step.ROLE_EQUIP]: equip(),
  [Step.BATTLE_STAGE_1_3]: [toTab(Tab.LI_LIAN, 'tryItOut'), battle(), fight('byHand')],
  [Step.BATTLE_STAGE_1_4]: [battle(), pick('pickPage'), drag, fight()],
  [Step.BATTLE_STAGE_1_5]: [talk('mainScreen', 'firstBoss'), battle(), fight()],
  [Step.BATTLE_STAGE_REWARD]: [press('stageRewardClaim', 'claim')],
  [Step.NEXT_MAP]: [battle('nextMap')],
  [Step.BATTLE_STAGE_2_1]: [hint('stageBattle', 'onYourOwn', { ...unfinished, way: [tabSpot(Tab.LI_LIAN)] })],
  [Step.FIRST_RECHARGE_1]: [hint('firstGift', 'firstGift', { ...unfinished, isOverAnywhere: true })],
  [Step.FIRST_RECHARGE_2]: [unused],

  [Step.ENDLESS_DIALOG]: [talk('mainScreen', 'towerWelcome')],
  [Step.ENDLESS_BATTLE_1_1]: [layer('firstLayer'), pickTeam, fight('fight'), won],
  [Step.ENDLESS_BATTLE_1_2]: [layer('towerChest', unfinished)],
  [Step.ENDLESS_ROLE_UPGRADE]: upgrade('growStronger'),
  [Step.ENDLESS_ROLE_EQUIP]: equip(),
  [Step.ENDLESS_BATTLE_1_3]: [unused, toTab(Tab.ENDLESS_TOWER, 'tryItOut'), layer(), pick(), fight()],
  [Step.ENDLESS_BATTLE_1_4]: [layer(undefined, unfinished)],
  [Step.ENDLESS_BATTLE_1_5]: [layer(), pick(), drag, fight()],
  [Step.ENDLESS_BATTLE_1_6]: [layer(), fight()],
  [Step.ENDLESS_BATTLE_1_7]: [layer(), fight()],
  [Step.ENDLESS_UPGRADE_1]: [talk('mainScreen', 'secondGrade')],
  [Step.ENDLESS_BATTLE_2_1]: [unused, layer(undefined, unfinished)],
  [Step.ENDLESS_RECRUIT_1]: recruitOne,
  [Step.ENDLESS_BATTLE_2_2]: [unused, unused, toTab(Tab.ENDLESS_TOWER), layer(), pick('pickRecruit'), fight()],
  [Step.ENDLESS_UPGRADE_2]: [talk('mainScreen', 'thirdGrade')],
  [Step.ENDLESS_BATTLE_3_1]: [layer(undefined, unfinished)],
  [Step.ENDLESS_RECRUIT_10]: recruitTen,
  [Step.ENDLESS_ROLE_UP_QUALITY]: rise,
  [Step.ENDLESS_BATTLE_3_2]: [toTab(Tab.ENDLESS_TOWER), layer(), pick()],
  [Step.ENDLESS_ROLE_EQUIP_2]: afterBattle(equip('growStronger')),
  [Step.ENDLESS_ROLE_UPGRADE_2]: upgrade('growStronger', 'upgradeAll'),
  [Step.ENDLESS_ROLE_BREAK_2]: breakThrough,
  [Step.ENDLESS_LILIAN]: [toTab(Tab.LI_LIAN, 'roadOpens'), battle('firstStage'), pick(), fight()],
  [Step.ENDLESS_FIRST_POSITION]: [hint('lineupMisplaced', 'frontRow', { isDoneByScreen: true })],
};
