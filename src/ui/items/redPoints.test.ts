import { expect, test } from 'vitest';
import { equipmentPiece, firstId, Item, piecesOf } from '#content/ids';
import { dal } from '#core/dal';
import { EGeniusType, EItemType } from '#enums';
import { setGoods } from '#server/owned/goods';
import { turn } from '#testing';
import { newcomer, play } from '#testing/play';

const ROLE = 1001;

test('pieces light the bag when they are enough, and not with one too few', async () => {
  const { player, server } = await play({ as: newcomer });
  const { itemTpl, roleTpl } = dal.tploader;
  const someWarrior = firstId.items + 10 + EGeniusType.YI;
  const scrap = [...Array(20).keys()]
    .map(equipmentPiece)
    .find(id => itemTpl.getItem(id)?.type() === EItemType.EQUIP_PIECE)!;
  const redKeys = async (id: number, num: number) => {
    server.run(() => setGoods(player, id, num));
    await turn(0.1);
    const found: string[] = [];
    for (const key of ['redPointBag', 'redPointBag-debris', 'redPointBag-other']) {
      dal.redPoint.checkRedPoint(key.split('-'), () => found.push(key));
    }
    expect(dal.redPoint.redPointBag.checkBagItemRedPoint(id, true)).toBe(found.length > 0);
    server.run(() => setGoods(player, id, 0));
    return found;
  };
  for (const [id, enough] of [
    [piecesOf(ROLE), roleTpl.getRoleTpl(ROLE)!.mergeCardNum()],
    [someWarrior, 20],
    [scrap, itemTpl.getItem(scrap)!.prop()!.provideExp()],
  ]) {
    expect(await redKeys(id, enough)).toEqual(['redPointBag', 'redPointBag-debris']);
    expect(await redKeys(id, enough - 1)).toEqual([]);
  }
  expect(await redKeys(Item.RECRUIT_TICKET, 999)).toEqual([]);
  expect(await redKeys(7, 999)).toEqual([]);
});
