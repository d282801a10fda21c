import type { tpl } from '#config/schema';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { engine } from '#engine';
import { CommandType } from './BattleStepDisplayEnum';
import type { BuffDisplayConfig } from './BuffDisplay';
import { commandsOf, type StepDisplayConfig } from './StepCommand';

/** How the fights of a world look. It is no table, so that any configuration can be played. */
export interface WorldDisplays {
  /** By display id. */
  readonly skills: ReadonlyMap<number, StepDisplayConfig>;
  /** By effect id. */
  readonly buffs: ReadonlyMap<number, BuffDisplayConfig>;
  /** The basic attack of a role, whose id is the display's. */
  attackOf(role: Pick<tpl.RoleTpl, 'image' | 'camp'>): StepDisplayConfig;
}

/** A file of the bundle that comes with the fight's first window. */
export const DISPLAYS = 'displays';

const displays = () => engine.assets.bundles.get(BundleDefine.BATTLE)?.files?.[DISPLAYS] as WorldDisplays | undefined;

/** A figure that a display summons. */
export interface CreatedRole {
  readonly createNo: number;
  readonly roleId: number;
}

/** Finds the displays in the loaded bundle, so nobody has to wait for them. */
export const displayStore = {
  getStepDisplayConfigMap(displayId: number): StepDisplayConfig | undefined {
    const display = displays()?.skills.get(displayId);
    if (display) return display;
    const role = dal.tploader.roleTpl.getRoleTpl(displayId);
    return role ? displays()?.attackOf(role) : undefined;
  },

  getStepDisplayCreateRoleIdListMap(displayId: number): CreatedRole[] {
    const display = displayStore.getStepDisplayConfigMap(displayId);
    return (display ? commandsOf(display.rootCommand) : []).flatMap(({ type, props }) =>
      type === CommandType.CREATE_ROLE ? [{ createNo: props?.createNo ?? 0, roleId: props?.roleId ?? 0 }] : [],
    );
  },

  getBuffConfig: (effectId: number): BuffDisplayConfig | undefined => displays()?.buffs.get(effectId),
};
