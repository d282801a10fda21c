import type { Rows } from '#content/compiler/Feature';
import { firstId, Item, skyBookId, Trigger } from '#content/ids';
import { goods, resource } from '#content/write';
import { EHeadResType as Res, TaskEnum } from '#enums';

const goals: readonly (readonly [triggerType: number, targetValue: number, desc: string, book?: number])[] = [
  [Trigger.XUANYUAN_NODES, 10, '在轩辕台登上10层'],
  [Trigger.XUANYUAN_CHAPTERS, 1, '走完轩辕台1关'],
  [Trigger.XUANYUAN_NODES, 50, '在轩辕台登上50层'],
  [Trigger.XUANYUAN_CHAPTERS, 5, '走完轩辕台5关', skyBookId(2)],
  [Trigger.XUANYUAN_NODES, 200, '在轩辕台登上200层'],
  [Trigger.XUANYUAN_CHAPTERS, 20, '走完轩辕台20关'],
  [Trigger.XUANYUAN_NODES, 600, '在轩辕台登上600层'],
  [Trigger.XUANYUAN_CHAPTERS, 60, '走完轩辕台60关'],
];

export const mission: Rows<'mission'> = goals.map(([triggerType, targetValue, desc, book], i) => ({
  id: firstId.xuanYuan + i + 1,
  type: TaskEnum.XUANYUAN,
  triggerType,
  targetValue,
  desc,
  rewards: [
    ...(book ? [goods(book)] : []),
    resource(Res.LING_SHI, 50 * (i + 1)),
    goods(Item.SKY_BOOK_INK, 5 * (i + 1)),
  ],
}));
