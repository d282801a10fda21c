import { EHeadResType as Res, EWindowType as Window } from '#enums';
import type { Row, Rows } from '../compiler/Feature';
import { Item, jumpTo, Way } from '../ids';
import { goods, resource, type Thing, wayTo } from '../write';

const tasks = jumpTo(Window.MISSION_NEW);

const sources: readonly (readonly [thing: Thing, ...way: number[]])[] = [
  [resource(Res.SYCEE, 1), jumpTo(Window.GM_VIP), jumpTo(Window.VOUCHER_PRIVILEGE_VIEW)],
  [resource(Res.SELECT_CAMP, 1), tasks],
  [resource(Res.YIN_XIAN_LAMP, 1), tasks],
  [resource(Res.LUN_JIAN_COIN, 1), Way.ARENA, tasks],
  [goods(Item.TOWER_TICKET), jumpTo(Window.ENDLESS_TOWER_GIFT)],
];

export const resway: Rows<'resway'> = sources.map(
  ([thing, ...way]): Row<'resway'> => ({ key: wayTo(thing), resId: thing.id, way }),
);
