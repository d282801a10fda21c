import { expect, test } from 'vitest';
import { chances } from '#art/chance';
import { Item } from '#content/ids';
import { world } from '#content/world';
import { EGeniusType as Grade } from '#enums';
import { DrawId, gradeOf } from '#features/recruitment/recruit/rules/draws';
import { Content } from '#server/frame/Content';
import { type Drawer, drawCards } from './cards';

const content = new Content(world);
const CAMP_TEN = 103;
const CARD = 777;

function draws(rowId: number, times: number, drawer: Partial<Drawer> = {}) {
  const row = content.recruitTpl.getRecruitTpl(rowId);
  const whole = {
    counter: { floorNum: 0, totalNum: 0 },
    wishRoleIds: [],
    wishCard: CARD,
    random: chances(5),
    ...drawer,
  };
  return Array.from({ length: times }, () => drawCards(content, row, whole)).flat();
}

/** A counter that never comes near its guarantee. */
const forgetful = {
  get floorNum() {
    return 0;
  },
  set floorNum(_) {},
  totalNum: 0,
};

const shareOf = <T>(list: readonly T[], test: (one: T) => boolean) => list.filter(test).length / list.length;

test.each([
  ['normal', DrawId.TEN],
  ['friendship', DrawId.FRIEND_TEN],
  ['camp', CAMP_TEN],
])('every role of the %s pool comes as often as is printed', (_, rowId) => {
  const cards = draws(rowId, 5000, { counter: forgetful });
  for (const row of content.recruitPoolTpl.pool(content.recruitTpl.getRecruitTpl(rowId).poolType())) {
    const printed = row.itemRate() / 10_000;
    const deviation = Math.sqrt((printed * (1 - printed)) / cards.length);
    expect(Math.abs(shareOf(cards, card => card.itemId === row.itemId()) - printed)).toBeLessThan(4 * deviation);
  }
});

type Card = ReturnType<typeof drawCards>[number];
const isGreat = (card: Card) => gradeOf(content, card) >= Grade.CHAO_JIA;

test.each<[string, number, number, (card: Card) => boolean]>([
  ['normal', DrawId.TEN, 30, isGreat],
  ['camp', CAMP_TEN, 40, isGreat],
  ['pray house', 41, 30, card => card.itemId === 1023],
  ['wish list', 37, 60, card => card.itemId === CARD],
])('the longest wait in the %s pool is its guarantee, counted anew after each hit', (_, rowId, within, isHit) => {
  const counter = { floorNum: 0, totalNum: 0 };
  const cards = draws(rowId, 1000, { counter });
  const hits = cards.flatMap((card, index) => (isHit(card) ? [index] : []));
  const waits = hits.map((index, i) => index - (i > 0 ? hits[i - 1] : -1));
  expect(Math.max(...waits)).toBe(within);
  expect(Math.min(...waits)).toBeLessThan(within);
  expect(counter).toEqual({ totalNum: 10_000, floorNum: cards.length - 1 - hits.at(-1)! });
  expect(cards.filter(card => card.itemId === Item.CHOSEN_CARD)).toEqual([]);
});

test('wishes take half of their grade, and grades keep their chances', () => {
  const wishRoleIds = [1003, 1013, 1002];
  const cards = draws(DrawId.TEN, 5000, { counter: forgetful, wishRoleIds });
  for (const [grade, printed] of [
    [Grade.JIA, 0.14],
    [Grade.CHAO_JIA, 0.034],
  ]) {
    const ofGrade = cards.filter(card => gradeOf(content, card) === grade);
    expect(ofGrade.length / cards.length).toBeCloseTo(printed, 2);
    expect(shareOf(ofGrade, card => wishRoleIds.includes(card.itemId))).toBeCloseTo(0.5, 1);
  }
});
