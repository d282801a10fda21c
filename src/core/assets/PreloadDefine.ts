/*
 * Lists what is loaded ahead for the main screen, for battles and for a few large screens, and
 * maps each preload type to the engine's asset kind. The asset lists are built by one helper, so
 * their entries are all prefabs. PreloadSystem refuses an asset whose bundle is not loaded, so a
 * bundle named in an asset list must also stand in the bundle list that goes with it.
 */
import type { AssetKind } from '#engine';
import { BundleDefine } from './BundleDefine';

/**
 * PreloadType is taken from these keys, so a new row is enough to add a type, and a value that is
 * no AssetKind fails to compile.
 */
const kinds = { Prefab: 'prefab', Json: 'json', Image: 'picture', Spine: 'skeleton' } as const satisfies Record<
  string,
  AssetKind
>;

export type PreloadType = keyof typeof kinds;

export const kindOf = (type: PreloadType): AssetKind => kinds[type];

export interface PreloadAsset {
  readonly bundle: string;
  /**
   * PreloadSystem turns the url of an Image or a Spine into a real path first; other types use it
   * as it stands.
   */
  readonly url: string;
  readonly type: PreloadType;
}

const prefabs = (entries: readonly (readonly [bundle: string, url: string])[]): readonly PreloadAsset[] =>
  entries.map(([bundle, url]) => ({ bundle, url, type: 'Prefab' }));

/** The main screen and its first windows. */
export const PreloadBundles: readonly string[] = [
  BundleDefine.MenuFrameScripts,
  BundleDefine.RoleScripts,
  BundleDefine.LiLianScripts,
  BundleDefine.DongTianScripts,
  BundleDefine.FactionScripts,
  BundleDefine.PersonRelationScripts,
  BundleDefine.EndlessTowerScripts,
  BundleDefine.RES_BUNDLE,
  BundleDefine.MENU_FRAME,
  BundleDefine.Role,
  BundleDefine.LiLian,
  BundleDefine.XiuXing,
  BundleDefine.DongTian,
  BundleDefine.Faction,
  BundleDefine.PersonRelation,
  BundleDefine.EndlessTower,
];

export const PreloadAssets = prefabs([
  [BundleDefine.MENU_FRAME, 'MenuFrame'],
  [BundleDefine.Role, 'RoleWindow'],
  [BundleDefine.LiLian, 'LiLianWindow'],
  [BundleDefine.XiuXing, 'XiuXingWindow'],
  [BundleDefine.DongTian, 'DongTianWindow'],
  [BundleDefine.Faction, 'FactionWindow'],
  [BundleDefine.PersonRelation, 'PersonRelationGameWindow'],
  [BundleDefine.EndlessTower, 'EndlessTowerWindow'],
]);

export const PreloadBattleBundles: readonly string[] = [
  BundleDefine.BATTLE,
  BundleDefine.RES_BUNDLE,
  BundleDefine.ROLE_PORTRAIT,
  BundleDefine.ROLE_FIGHT,
  BundleDefine.FIGHT_EFFECT,
];

export const PreloadBattleAssets = prefabs([
  [BundleDefine.BATTLE, 'BattleWindow'],
  [BundleDefine.BATTLE, 'Result/BattleResultWindow'],
  [BundleDefine.BATTLE, 'Pause/BattlePauseWindow'],
]);

/** Screens so large that they are loaded ahead. */
export const BigPrefab: readonly string[] = [BundleDefine.RETURN_RUINS, BundleDefine.DEMONBOSS, BundleDefine.SLG];

export const PreBigPreAsset = prefabs([
  [BundleDefine.RETURN_RUINS, 'ReturnRuinsSelectStageWindow'],
  [BundleDefine.DEMONBOSS, 'DemonBossMainWindow'],
  [BundleDefine.SLG, 'SlgMainWindow'],
]);
