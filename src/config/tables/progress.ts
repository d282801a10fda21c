import { dal } from '#core/dal';
import type { TaskEnum, WealType } from '#enums';

/** What the player has reached, as far as tables count it. */
interface Progress {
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

export const progress = dal as unknown as Progress;
