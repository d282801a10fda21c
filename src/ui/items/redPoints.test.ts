import { expect, test, vi } from 'vitest';
import { equipmentPiece, firstId, Item, piecesOf } from '#content/ids';
import { dal } from '#core/dal';
import { EGeniusType, EItemType } from '#enums';
import { play } from '#testing/play';

const ROLE = 1001;

test('pieces light the bag when they are enough, and not with one too few', async () => {
  await play();
  const { itemTpl, roleTpl } = dal.tploader;
  const someWarrior = firstId.items + 10 + EGeniusType.YI;
  const scrap = [...Array(20).keys()]
    .map(equipmentPiece)
    .find(id => itemTpl.getItem(id)?.type() === EItemType.EQUIP_PIECE)!;
  const bag = vi.spyOn(dal.goods, 'getBagItemsCanUse');
  const redKeys = (id: number, num: number) => {
    bag.mockReturnValue([{ id, num, status: false }]);
    const found: string[] = [];
    for (const key of ['redPointBag', 'redPointBag-debris', 'redPointBag-other']) {
      dal.redPoint.checkRedPoint(key.split('-'), () => found.push(key));
    }
    expect(dal.redPoint.redPointBag.checkBagItemRedPoint(id, true)).toBe(found.length > 0);
    return found;
  };
  for (const [id, enough] of [
    [piecesOf(ROLE), roleTpl.getRoleTpl(ROLE)!.mergeCardNum()],
    [someWarrior, 20],
    [scrap, itemTpl.getItem(scrap)!.prop()!.provideExp()],
  ]) {
    expect(redKeys(id, enough)).toEqual(['redPointBag', 'redPointBag-debris']);
    expect(redKeys(id, enough - 1)).toEqual([]);
  }
  expect(redKeys(Item.RECRUIT_TICKET, 999)).toEqual([]);
  expect(redKeys(-1, 999)).toEqual([]);
});
