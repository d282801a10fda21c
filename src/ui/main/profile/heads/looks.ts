import { ESeenKind } from '#app/user/UserLooks';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';

/** The keys of the two tabs, wherever heads and frames are chosen. */
export const HEAD_TAB = '1';
export const FRAME_TAB = '2';

export const lookTabs = [
  { key: HEAD_TAB, text: '#profile.head', redPointTypeList: ['playerInfo-head'] },
  { key: FRAME_TAB, text: '#profile.frame', redPointTypeList: ['playerInfo-headBox'] },
] as const;

/** A portrait or a frame to choose. */
export interface Look {
  readonly id: number;
  readonly portrait?: string;
  readonly frame: string;
  readonly isUsable: boolean;
  readonly isNew: boolean;
}

export function isFrameUsable(id: number): boolean {
  const owned = dal.user.looks.getHeadFrameInfoById(id);
  return owned !== undefined && !dal.user.looks.getHeadFrameIsLock(owned);
}

function heads(): Look[] {
  const { user } = dal;
  return user.looks.getHeadIconListData().map(role => {
    const owned = user.looks.headIconsMap.get(role.id());
    return {
      id: role.id(),
      portrait: PathConfig.Img_Head.setValues(role.image()),
      frame: PathConfig.Img_HeadFrame.setValues(0),
      isUsable: owned !== undefined,
      isNew: owned !== undefined && owned.createTime > user.looks.lastIconTime,
    };
  });
}

function frames(): Look[] {
  const { user } = dal;
  return user.looks.getHeadFrameListData().map(row => {
    const isUsable = isFrameUsable(row.id());
    const since = user.looks.getHeadFrameInfoById(row.id())?.createTime ?? 0;
    const frame = PathConfig.Img_HeadFrame.setValues(row.img());
    return { id: row.id(), frame, isUsable, isNew: isUsable && since > user.looks.lastFrameTime };
  });
}

/** What a tab lists. From now on it counts as seen, though this list still marks what was new. */
export function lookAt(tab: string): Look[] {
  const looks = tab === HEAD_TAB ? heads() : frames();
  dal.user.looks.freshRedPointTime(tab === HEAD_TAB ? ESeenKind.ICONS : ESeenKind.FRAMES);
  return looks;
}

export const tipsOf = (tab: string): string =>
  Locale(tab === HEAD_TAB ? 'SettingManager_head_tips' : 'SettingManager_frame_tips');
