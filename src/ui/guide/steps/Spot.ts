import type { EMenuFrameTabType, EXiuXingType } from '#enums';

/** What the guide can point at. A screen says which of its nodes that is; the step table says when it is meant. */
export type Spot =
  // The guide finds these itself: the main screen with nothing over it, and "BtnClose" of the top window.
  | 'mainScreen'
  | 'close'
  /** Like `close`, but only where nothing is left to be done. */
  | 'leave'
  // The main screen
  | `tab ${EMenuFrameTabType}`
  | `door ${EXiuXingType}`
  | 'firstGift'
  // The campaign
  | 'stageBattle'
  | 'stageRewardClaim'
  | 'idleChest'
  /** A full chest. Nothing points at it, but the way to the next fight is not shown while it is in sight. */
  | 'fullChest'
  | 'idleClaim'
  | 'fastIdle'
  | 'autoBattle'
  | 'onlineReward'
  // The line-up: the first role that can be placed, while a place is free
  | 'lineupRole'
  /**
   * The role that is to be dragged to place 1, its `arrowNode`: that of the constant "xinshou.buzhen.role", or else the
   * one on place 2. Done by `spotDone`.
   */
  | 'lineupDrag'
  | 'lineupBattle'
  /** The role of the constant "xinshou.buzhen.role" while it stands elsewhere than on place 1; done by `spotDone`. */
  | 'lineupMisplaced'
  | 'lineupJointSpell'
  // The way out of a result: after a win, and after a defeat at the campaign's next stage or in the tower
  | 'resultWin'
  | 'resultStageDefeat'
  | 'resultTowerDefeat'
  // Roles. The one button is `roleUpgrade` while it raises a level and `roleBreak` while it breaks through.
  | 'roleCell'
  | 'roleUpgrade'
  | 'roleEquip'
  | 'roleBreak'
  | 'roleBreakConfirm'
  | 'riseCell'
  | 'codexTab'
  | 'codexPending'
  | 'codexEntry'
  | 'codexUpgrade'
  // Recruitment
  | 'recruitOne'
  | 'recruitTen'
  | 'towerRecruitSave'
  | 'towerRecruitNext'
  // Towers
  | 'towerLayer'
  | 'climbLayer'
  | 'climbClearance'
  | 'xuanYuanScreen'
  | 'xuanYuanOffer'
  | 'xuanYuanConfirm'
  | 'ruinsStage'
  | 'ruinsDetail'
  | 'ruinsFight'
  | 'reclaimChapter'
  | 'reclaimStage'
  // Bosses and errands
  | 'equipBossStage'
  | 'equipBossChallenge'
  | 'errandAccept'
  | 'errandFill'
  | 'errandDispatch'
  // Arenas and ranks
  | 'swordPeakCard'
  | 'swordPeakChallenge'
  | 'swordPeakOpponent'
  | 'rankEntry'
  | 'rankScreen'
  | 'rankClaim'
  // The guild
  | 'guildScreen'
  | 'exerciseLandEntry'
  | 'exerciseLandScreen'
  | 'followersEntry'
  | 'followerChallenge'
  // The cave
  | 'preachSlot'
  | 'preachChoiceScreen'
  | 'homeArtsTab'
  | 'homeArtsScreen'
  // The journey of fate
  | 'fateEntry'
  | 'fateClaim'
  | 'fateReward'
  | 'fateFreeReward'
  // Mini-games
  | 'miniGameStage'
  | 'miniGameReward'
  | 'miniGameExit';

export const tabSpot = (tab: EMenuFrameTabType): Spot => `tab ${tab}`;
export const doorSpot = (type: EXiuXingType): Spot => `door ${type}`;
