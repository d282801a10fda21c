import { dal } from '#core/dal';
import { CommandType } from './BattleStepDisplayEnum';
import type { BuffDisplayConfig } from './BuffDisplay';
import { commandsOf, type StepDisplayConfig } from './StepCommand';

/** A figure that a display summons. */
export interface CreatedRole {
  readonly createNo: number;
  readonly roleId: number;
}

/** Displays come with the tables, so these answer at once. */
export const displayStore = {
  getStepDisplayConfigMap(displayId: number): StepDisplayConfig | undefined {
    const json = dal.tploader.skillDisplayTpl.getJson(displayId);
    return json ? JSON.parse(json) : undefined;
  },

  getStepDisplayCreateRoleIdListMap(displayId: number): CreatedRole[] {
    const display = displayStore.getStepDisplayConfigMap(displayId);
    return (display ? commandsOf(display.rootCommand) : []).flatMap(({ type, props }) =>
      type === CommandType.CREATE_ROLE ? [{ createNo: props?.createNo ?? 0, roleId: props?.roleId ?? 0 }] : [],
    );
  },

  getBuffConfig(effectId: number): BuffDisplayConfig | undefined {
    const json = dal.tploader.buffDisplayTpl.getJson(effectId);
    return json ? JSON.parse(json) : undefined;
  },
};
