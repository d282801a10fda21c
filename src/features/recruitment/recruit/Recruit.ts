import { HubApi } from '#app/http/HubApi';
import { Locale } from '#core/text/Locale';
import { type ECampType, EGuiZhenTanShowType, EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { openDoor } from '#ui/main/underRepair';
import { RecruitChances } from './model/RecruitChances';
import { rolesOfPool } from './rules/draws';

/** Every draw of every screen goes through here. */
export class Recruit extends RecruitChances {
  /** The activity of the last request, for drawing again. */
  lastActId = 0;
  /** Who was unknown when the last request left: the codex has them all before their cards are shown. */
  unknownRoleIds: ReadonlySet<number> = new Set();

  /** Answers whether it was sent: with a full bag the player is led to the altar instead. */
  recruitRoleRequest(recruitId: number, actId = 0): boolean {
    const { role, tploader } = this.dal;
    const row = tploader.recruitTpl.getRecruitTpl(recruitId);
    if (row.itemNum() > Math.max(role.getRolePackNum() - role.getRoleList().length, 0)) {
      Alert.show(Locale('recruit.bagFull'));
      openDoor<EWindowType>(EWindowType.GUI_ZHEN_TAN, EGuiZhenTanShowType.ROLE_BINGJIE);
      return false;
    }
    this.lastActId = actId;
    this.unknownRoleIds = new Set(rolesOfPool(tploader, row.poolType()).filter(id => !role.getRoleBookInfoById(id)));
    HubApi.reportJsonData({ eventName: 'Click_HeroSummon', data: '{}' });
    this.recruitService.RecruitRoleRequest({ recruitId, actId });
    return true;
  }

  settingDecomposeRequest(decompose: boolean): void {
    this.recruitService.SettingDecomposeRequest({ decompose });
  }

  buyRecruitHalfRequest(): void {
    this.recruitService.BuyRecruitHalfRequest({});
  }

  /** Buys the tickets of a row. */
  exchangeRecruitItemRequest(recruitId: number): void {
    this.recruitService.ExchangeRecruitItemRequest({ recruitId });
  }

  changeRecruitCampRequest(camp: ECampType): void {
    this.recruitService.ChangeRecruitCampRequest({ camp });
  }

  /** By slot; 0 leaves one empty. */
  changeRecruitWishListRequest(roleIds: readonly number[]): void {
    this.recruitService.ChangeRecruitWithListRequest({ roleIds });
  }

  changeRecruitBlessingRequest(tier: number, roleId: number): void {
    this.recruitService.ChangeRecruitBlessingRequest({ tier, roleId });
  }

  receiveRecruitBlessingRequest(roleId: number): void {
    this.recruitService.ReceiveRecruitBlessingRequest({ roleId });
  }

  receiveBoxRequest(id: number): void {
    this.recruitService.RecruitAchievemntRequest({ id });
  }

  RecruitWishActSelectReq(cardId: number): void {
    this.recruitService.RecruitWishActSelectReq({ cardId });
  }
}
