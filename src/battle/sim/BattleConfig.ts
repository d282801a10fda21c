type Grids = readonly number[];

/**
 * Places on the battlefield and what the battle is measured with. On each side the places 0, 1 and 2 form the front
 * column, from top to bottom, and place + 3 stands behind place. Grids are places of the whole field.
 */
export class BattleConfig {
  static readonly SelfRoleGridList: Grids = [0, 1, 2, 3, 4, 5];
  static readonly EmeryRoleGridList: Grids = [9, 10, 11, 12, 13, 14];
  static readonly RoleGridMax = 14;
  static readonly SelfJoinSpellGrid = 50;
  static readonly SelfJoinSpellGrid2 = 61;
  static readonly EmeryJoinSpellGrid = 70;
  static readonly EmeryJoinSpellGrid2 = 81;
  static readonly XytBattleBuffGrid = 100;

  /** For each row: the places in the order in which a single strike looks for its target. */
  static readonly Normal_AttackRoleRow: readonly Grids[] = [
    [0, 1, 2, 3, 4, 5],
    [1, 0, 2, 4, 3, 5],
    [2, 1, 0, 5, 4, 3],
  ];
  /** For each row: the rows to try in turn. */
  static readonly Row_AttackRoleRow: readonly (readonly Grids[])[] = [
    [
      [0, 3],
      [1, 4],
      [2, 5],
    ],
    [
      [1, 4],
      [0, 3],
      [2, 5],
    ],
    [
      [2, 5],
      [1, 4],
      [0, 3],
    ],
  ];
  /** The columns to try in turn: front first, back first. */
  static readonly Column_AttackRoleRow: readonly (readonly Grids[])[] = [
    [
      [1, 0, 2],
      [4, 3, 5],
    ],
    [
      [4, 3, 5],
      [1, 0, 2],
    ],
  ];
  /** For each place: itself and its straight neighbours. */
  static readonly Ten_AttackRoleRow: readonly Grids[] = [
    [0, 1, 3],
    [1, 0, 2, 4],
    [2, 1, 5],
    [3, 0, 4],
    [4, 1, 3, 5],
    [5, 2, 4],
  ];
  /** For each place: itself and its diagonal neighbours. */
  static readonly X_AttackRoleRow: readonly Grids[] = [
    [0, 4],
    [1, 3, 5],
    [2, 4],
    [3, 1],
    [4, 0, 2],
    [5, 1],
  ];
  /** For each place: the neighbours above and below it. */
  static readonly TopAndBottom_AttackRoleRow: readonly Grids[] = [[1], [0, 2], [1], [4], [3, 5], [4]];

  /** Anger that a side's joint spell gains when a fighter acts without its main skill. */
  static readonly kkk1 = 10;
  /** Anger that a side's joint spell gains when a fighter casts its main skill. */
  static readonly kkk2 = 15;

  /** The simulation casts main skills by itself while the battle runs on auto. */
  static readonly IsChangeAngerSkillUse = true;
  static readonly IsAutoEmeryUseSkill = true;
  static readonly IsEnableJoinSpell = true;
  static readonly IsShowPauseBtn = false;
  static readonly IsShowDamageRank = false;
  static readonly IsWaitSendActionReady = false;

  static readonly AttackListMaxNum = 8;
  static readonly BattleLabelSpeedMax = 8;
  static readonly RoleScale = 0.32;
  static readonly BattleRoleSize = { width: 110, height: 102 };
  static readonly BattleRoleGap = { x: 80, y: 120 };
  static readonly BattleRoleOffset = { x: -85, y: -20 };
  static readonly BattleRoleLayerHeight =
    3 * (BattleConfig.BattleRoleSize.height * BattleConfig.RoleScale + BattleConfig.BattleRoleGap.y);
  static readonly RoleEnterDelay = 0.2;
  static readonly RoleEnterSpeed = 0.6;
  static readonly BattleSpeeds: readonly number[] = [1.3, 2, 2.2, 2.4, 2.6, 2.8, 3, 3.5];
  static readonly BattleSpeedRate = 1;
  /** Share of hit points below which a fighter stands weakly. */
  static readonly XuRuoHP = 0.1;

  static isRoleGrid(grid: number): boolean {
    return grid >= 0 && grid <= BattleConfig.RoleGridMax;
  }

  static isJoinSpellGrid(grid: number): boolean {
    return (
      grid === BattleConfig.SelfJoinSpellGrid ||
      grid === BattleConfig.SelfJoinSpellGrid2 ||
      grid === BattleConfig.EmeryJoinSpellGrid ||
      grid === BattleConfig.EmeryJoinSpellGrid2
    );
  }

  static isBuffSpellGrid(grid: number): boolean {
    return grid === BattleConfig.XytBattleBuffGrid;
  }

  static isSelfGrid(grid: number): boolean {
    return (
      (grid >= 0 && grid <= 5) ||
      grid === BattleConfig.SelfJoinSpellGrid ||
      grid === BattleConfig.SelfJoinSpellGrid2 ||
      grid === BattleConfig.XytBattleBuffGrid
    );
  }

  /** A fighter's place within its side. */
  static indexOf(grid: number): number {
    return grid >= 9 ? grid - 9 : grid;
  }
}

/** What developers can switch on for a whole run; a player never sees any of it. */
export const battleSwitches = ({
  isBattlePreviewMode = false,
  isBattlePreviewServerMode = false,
  isTraced = false,
} = {}) => ({
  /** Battles are a workbench for designers, which may also have the server fight. */
  isBattlePreviewMode,
  isBattlePreviewServerMode,
  IsShowEmeryJoinSpell: isBattlePreviewMode,
  IsShowBattleQueue: isBattlePreviewMode,
  IsShowAllBuffIconId: isTraced,
  IsShowConsoleLog: isTraced,
});
