import { dal } from '#core/dal';
import type { Hub } from '#core/Hub';
import type { EHeadResType, TaskEnum, WealType } from '#enums';
import type { tpl } from './schema';

/** What some tables ask about the player. */
interface Models {
  readonly tploader: Hub['tploader'];
  readonly user: { getResourceOrGoodsAmount(type: EHeadResType, itemId: number): number };
  readonly destinyGrid: {
    readonly destinyGridInfoMap: ReadonlyMap<
      number,
      { readonly level: number; readonly destinyGridTpl: tpl.DestinyGridTpl; readonly itemTpl: tpl.ItemTpl }
    >;
  };
  readonly stageMap: {
    /** By stage id. */
    readonly stageStars: ReadonlyMap<number, { readonly starNum: number }>;
  };
  readonly mission: {
    /** By id of LimitTaskOpenTpl. */
    readonly limitTaskMap: ReadonlyMap<number, { readonly endTime: number }>;
    getTaskById(taskId: number, kind: TaskEnum): { readonly status: WealType } | null | undefined;
  };
}

export const models = dal as unknown as Models;
