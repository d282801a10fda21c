import type { EQualityType } from '#enums';

/** Which of the hall's tabs has drawn. Only their results can be shared. */
export enum SummonSource {
  NORMAL = 2,
  CAMP = 3,
  FRIENDSHIP = 4,
}

export interface SharedResult {
  readonly shareInfo: readonly { readonly itemId: number; readonly quality: EQualityType }[];
  readonly point: number;
}

/** Without anything it shows the model's last draw. */
export interface AwardData {
  readonly type?: SummonSource;
  /** Somebody's result from the chat, in place of an own one. */
  readonly chatShareRoleInfo?: SharedResult;
}
