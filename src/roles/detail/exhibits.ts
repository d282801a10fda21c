import { dal } from '#core/dal';
import { EMenuFrameTabType, ERoleOpenType, EWindowType } from '#enums';
import type { Exhibits, Staging } from '#gallery/Exhibit';
import { computerRunId } from '#server/people/ids';
import { newcomer } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';
import { openPlayerCard } from '#ui/people/openPlayerCard';
import { RoleInfo } from '../records';
import { atCap, beforeDearBreak, hardened, trained } from './testing';

/** Taps its way on from the first role of the list. */
const fromRole = (...taps: string[]): Staging => ({
  open: () => dal.user.evtMenuCheck.trigger(EMenuFrameTabType.ROLE),
  taps: ['RolePanel 0', ...taps],
});

/** The second by which a break has shown all its lines. */
const TOLD = 2.5;

const suits = () => dal.tploader.roleEquipSuitTpl.getRoleEquipSuitList();

export const exhibits: Exhibits = {
  RoleList: { taps: ['Tab_ROLE'] },
  ROLE_INFO: { prepare: hardened(7, 6, 9, 8), ...fromRole() },
  RoleInfoNewcomer: { as: newcomer, prepare: trained(1, 40), ...fromRole('BtnRoleUpgrade') },
  RoleInfoAtCap: { prepare: atCap, ...fromRole() },
  RoleInfoDear: { as: newcomer, prepare: beforeDearBreak, ...fromRole() },
  RoleBreakDear: { as: newcomer, prepare: beforeDearBreak, ...fromRole('BtnRoleUpgrade') },
  RoleInfoStory: fromRole('RoleTab2'),
  RoleInfoLadder: fromRole('BtnQuality'),
  RoleInfoCodex: () =>
    WindowKit.instance.OpenWindow(EWindowType.ROLE_INFO, {
      roleList: [RoleInfo.fullyGrown(1022)],
      roleOpenType: ERoleOpenType.BOOK,
    }),
  RoleInfoOfAnother: { open: () => openPlayerCard(computerRunId(1, 0)), taps: ['ViewOthersWindow 0 BtnRole'] },
  ROLE_INFO_ATTRIBUTE: fromRole('BtnAttribute'),
  ROLE_INFO_BREAK_CONFIRM: { as: newcomer, prepare: trained(20, 21), ...fromRole('BtnRoleUpgrade') },
  ROLE_INFO_BREAK: { as: newcomer, prepare: trained(20, 21), ...fromRole('BtnRoleUpgrade', 'BtnOk'), at: TOLD },
  RoleBreakOfManySkills: {
    open: () => {
      const newInfo = RoleInfo.fullyGrown(1022);
      return WindowKit.instance.OpenWindow(EWindowType.ROLE_INFO_BREAK, {
        oldInfo: newInfo.copy({ level: 2 }),
        newInfo,
      });
    },
    at: TOLD,
  },
  ROLE_INFO_EQUIP_SUIT: { prepare: hardened(7, 6, 9, 8), ...fromRole('BtnEquipSuit') },
  ROLE_INFO_EQUIP_SUIT_SUCCEED: () =>
    WindowKit.instance.OpenWindow(EWindowType.ROLE_INFO_EQUIP_SUIT_SUCCEED, [suits()[2], suits()[3]]),
  ROLE_STRATEGY: fromRole('BtnStrategy'),
  ROLE_BAG_VIEW: () => WindowKit.instance.OpenWindow(EWindowType.ROLE_BAG_VIEW, { list: dal.role.getRoleList() }),
  ROLE_SUPPORT_VIEW: {
    open: () => {
      const list = dal.role
        .getRoleList()
        .slice(3, 6)
        .map(({ id, quality, level, power }) => ({ roleId: id, quality, level, power }));
      return WindowKit.instance.OpenWindow(EWindowType.ROLE_SUPPORT_VIEW, { list, sureCallBack: () => {} });
    },
    taps: ['Head'],
  },
};
