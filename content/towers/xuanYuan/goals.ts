import type { Rows } from '#content/compiler/Feature';
import { firstId, Item, skyBookId, Trigger } from '#content/ids';
import { goods, resource } from '#content/write';
import { EHeadResType as Res, TaskEnum } from '#enums';

const goals: readonly (readonly [triggerType: number, targetValue: number, desc: string, book?: number])[] = [
  [Trigger.XUANYUAN_NODES, 10, '在轩辕台上走过10处'],
  [Trigger.XUANYUAN_CHAPTERS, 1, '走完轩辕台一关'],
  [Trigger.XUANYUAN_NODES, 50, '在轩辕台上走过50处'],
  [Trigger.XUANYUAN_CHAPTERS, 5, '走完轩辕台五关', skyBookId(2)],
  [Trigger.XUANYUAN_NODES, 200, '在轩辕台上走过200处'],
  [Trigger.XUANYUAN_CHAPTERS, 20, '走完轩辕台二十关'],
  [Trigger.XUANYUAN_NODES, 600, '在轩辕台上走过600处'],
  [Trigger.XUANYUAN_CHAPTERS, 60, '走完轩辕台六十关'],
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
