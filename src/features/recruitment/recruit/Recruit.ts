import { HubApi } from '#app/http/HubApi';
import { Locale } from '#core/text/Locale';
import { type ECampType, EGuiZhenTanShowType, EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { WindowKit } from '#ui/kit/WindowKit';
import { RecruitChances } from './model/RecruitChances';
import { rolesOfPool } from './rules/draws';

/** Every draw of every screen goes through here. */
export class Recruit extends RecruitChances {
  /** The activity of the last request, for drawing again. */
  lastActId = 0;
  /** Who was unknown when the last request left: the codex has them all before their cards are shown. */
  unknownRoleIds: ReadonlySet<number> = new Set();

  /** A request is on its way: a second one would be paid too, and its cards would take the place of the first. */
  private _isDrawing = false;

  override onInit(): void {
    super.onInit();
    const ends = [this.evtRecruitRoleResponse, this.dal.general.evtNoAnswer];
    for (const event of ends) event.attach(() => (this._isDrawing = false), this);
  }

  /** Answers whether it was sent: not before the last one is answered, and a full bag leads to the altar instead. */
  recruitRoleRequest(recruitId: number, actId = 0): boolean {
    if (this._isDrawing) return false;
    const { role, tploader } = this.dal;
    const row = tploader.recruitTpl.getRecruitTpl(recruitId);
    if (row.itemNum() > Math.max(role.getRolePackNum() - role.getAllRoleInfo().size, 0)) {
      Alert.show(Locale('recruit.bagFull'));
      WindowKit.instance.OpenWindow<EWindowType>(EWindowType.GUI_ZHEN_TAN, EGuiZhenTanShowType.ROLE_BINGJIE);
      return false;
    }
    this._isDrawing = true;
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
