import type { ItemIconParamsInfo } from '#config/values';
import { dal } from '#core/dal';
import type { EItemType } from '#enums';

/** An item of the bag. */
export interface BagItem {
  readonly itemId: number;
  readonly amount: number;
  readonly tpl: {
    type(): EItemType;
    quality(): number;
    prop(): { subType(): number; usable(): number; usableParam(): number } | null;
  };
}

/** What the frame asks of models that features bring. Those with a question mark are still to come. */
interface Models {
  readonly goods: {
    getGoodsAmount?(itemId: number): number;
    getBagItemsByType?(type: EItemType): readonly BagItem[];
    /** Opens the tips with which an item is used. */
    openItemUseTips?(info: ItemIconParamsInfo): void;
  };
  readonly fight: { readonly currentMapStageData?: { infos: readonly { stageId: number }[] } };
  readonly guild: { readonly myGuildNickname?: string };
}

export const models = dal as unknown as Models;
