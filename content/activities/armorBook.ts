import { EActivityType as Activity, EGuiGuFreelyGiftType as Gift, EArmorBookTaskType as List } from '#enums';
import { campTicket, equipmentPiece, Item, stageId } from '../ids';
import { Goal } from '../welfare/goals';
import { goods, stones, type Thing } from '../write';
import { isMilestone, type Ladder, levelsOf, packsOf, tasksOf } from './lists';
import { ForgeNotes } from './things';

const BOOK = Activity.ARMOR_BOOK;

const notes = (num: number) => goods(ForgeNotes, num);
const iron = (num: number) => goods(Item.REFINED_IRON, num);
const grit = (num: number) => goods(Item.HARDENING_STONE, num);

const Levels = 40;

/** The further the book is read, the better the pieces between its pages. */
const pieces = (level: number, num: number): Thing => goods(equipmentPiece(5 + Math.floor((level - 1) / 10)), num);

export const bookLevels = levelsOf(
  BOOK,
  Levels,
  level => [isMilestone(level) ? pieces(level, 15) : level % 2 === 0 ? grit(10) : iron(10)],
  level => (isMilestone(level) ? [pieces(level, 30), goods(Item.AWAKENING_STONE, 3)] : [stones(50), grit(20)]),
);

const daily = (goal: Goal, times: number): Ladder => [goal, [times], () => [notes(20)]];
const challenge = (goal: Goal, ...targets: number[]): Ladder => [
  goal,
  targets,
  step => [notes(40 * step), iron(10 * step)],
];

/** All steps are in view at once, so none waits for another. */
const advanceTasks = tasksOf(BOOK, List.ADVANCE_TASK, [
  [Goal.HARDENING, [10, 40, 100, 200, 400], step => [grit(20 * step), notes(50)]],
  [Goal.HUNTS, [5, 15, 30, 60, 100], step => [iron(15 * step), notes(50)]],
]).map(task => ({ ...task, beforeId: 0 }));

export const bookTasks = [
  ...advanceTasks,
  ...tasksOf(BOOK, List.DAILY_TASK, [
    daily(Goal.LOGIN, 1),
    daily(Goal.HARDENING, 3),
    daily(Goal.HUNTS, 2),
    daily(Goal.WINS, 2),
    daily(Goal.GOLDEN_HAND, 1),
  ]),
  ...tasksOf(BOOK, List.CHALLENGE_TASK, [
    challenge(Goal.ARENA, 5, 15, 30),
    challenge(Goal.XUANYUAN, 10, 30, 60),
    challenge(Goal.RISES, 3, 8, 15),
  ]),
];

export const bookGifts = [
  ...packsOf(BOOK, Gift.HIGH_PASSPORT, [{ name: '进阶宝典', yuan: 68, times: 1, things: [notes(500)] }]),
  ...packsOf(BOOK, Gift.ARMOR_BOOK_GIFT, [
    { name: '边角料', after: stageId(7, 5), times: 1, things: [grit(10), iron(10)] },
    { name: '护心镜', price: stones(100), times: 5, off: 30, things: [grit(30), iron(20)] },
    { name: '护膝', yuan: 12, times: 3, off: 50, things: [pieces(11, 10), stones(120)] },
    { name: '护短', yuan: 45, times: 3, off: 55, things: [pieces(21, 20), goods(Item.AWAKENING_STONE, 5)] },
    { name: '全副武装', yuan: 168, times: 1, off: 60, things: [pieces(31, 40), goods(campTicket(5), 5)] },
  ]),
  ...packsOf(BOOK, Gift.ARMOR_BOOK_EXP, [
    { name: '抄一页', yuan: 12, times: 5, off: 30, things: [notes(300)] },
    { name: '抄一章', yuan: 30, times: 5, off: 40, things: [notes(900), grit(30)] },
    { name: '抄全本', yuan: 68, times: 3, off: 50, things: [notes(2400), iron(60)] },
  ]),
];
