import { dal } from '#core/dal';
import type { Hub } from '#core/Hub';
import type { EHeadResType } from '#enums';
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
}

export const models = dal as unknown as Models;
