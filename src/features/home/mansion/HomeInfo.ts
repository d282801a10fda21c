import { dal } from '#core/dal';
import { EHomeBuildID } from '#enums';
import type { Tree } from './Home';
import { achievementProgress, artCost, canRaiseArt, canRaiseTree, costOf, treeRow } from './rules';

// The rules of the home, asked about the player.

const treePictures: { readonly [Kind in EHomeBuildID]?: string } = {
  [EHomeBuildID.PANTAO]: 'sydt_img_pantaoshu',
  [EHomeBuildID.PUTI]: 'sydt_img_putishu',
  [EHomeBuildID.WUTONG]: 'sydt_img_wutongshu',
  [EHomeBuildID.ZHAOCAI]: 'sydt_img_zhaochaishu',
};

/** The name of a tree's picture. */
export const BuildRes = (kind: EHomeBuildID): string | undefined => treePictures[kind];

export const isTreeRaisable = (tree: Tree): boolean =>
  canRaiseTree(dal.tploader, tree, dal.home.mainLevel) && dal.user.purse.canPay(...costOf(treeRow(dal.tploader, tree)));

export const mainRow = (ahead = 0) => dal.tploader.homeBuild.getMainBuildLevelTpl(dal.home.mainLevel + ahead);

export const isMansionRaisable = (): boolean => mainRow(1) !== null && dal.user.purse.canPay(...costOf(mainRow()));

/**
 * Whether an art can be raised by this number of levels: they are allowed, and can be paid. The steps before the last
 * are taken as allowed.
 */
export function isArtRaisable(skillId: number, steps = 1): boolean {
  const { tploader, home } = dal;
  return (
    canRaiseArt(tploader, skillId, home.artLevel, steps - 1) &&
    dal.user.purse.canPay(...artCost(tploader, skillId, home.artLevel(skillId), steps))
  );
}

/** By rising id. */
export const achievements = () =>
  dal.tploader.homeAchievenment.getList().map(row => {
    const amount = achievementProgress(row, dal.home.homeAchievementInfo);
    const isClaimed = dal.home.getDrawAchievenmentList().includes(row.id());
    return { row, amount, isClaimed, isReached: amount >= row.targetValue() };
  });
