import { glyphPicture } from '#art/glyphPicture';
import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, Column, type Label, type Node, prefab, Row, Sprite, stopTweens, tween } from '#engine';
import { EFunctionOpenId, EWindowType } from '#enums';
import { guideSpot } from '#ui/guide';
import { Costs, type ItemCostList } from '#ui/items/costs';
import { Alert } from '#ui/kit/alert';
import { type MeskButton, Rapid } from '#ui/kit/button';
import { SpineKit } from '#ui/kit/effect';
import { Heading, PrimaryButton, SmallButton, Text } from '#ui/kit/look';
import { isFunctionOpen } from '#ui/kit/nav/functions';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { askForBreak } from '../../breaks/askForBreak';
import { checkLevelLimit } from '../../levels';
import type { RoleInfo } from '../../records';
import { CAP_BEFORE_BREACH } from '../../rules/levels';
import { SealButton } from '../parts';
import { openRise } from '../ways';
import { BUTTON_GLOW } from './effectPaths';
import { costsUpTo, oneKeyLevel, ERoleInfoBtnStatus as Status, statusOf, waitsForBreach } from './levelState';

const LENT_TIPS = `role_info_tips.${Status.CHUANG_DAO_PING_NOT_MAX}`;

/** The button's caption, and what stands above it in place of a price. */
const WORDS: Record<Status, { readonly button?: string; readonly tips?: string }> = {
  [Status.UPGRADE]: { button: 'roleInfo.upgrade' },
  [Status.BREAK]: { button: 'roleInfo.break' },
  [Status.UPGRADE_QUALITY]: { button: 'roleInfo.rise', tips: 'roleInfo.tips.rise' },
  [Status.CHUANG_DAO_PING_MAX]: { button: 'roleInfo.preach', tips: 'roleInfo.tips.preach' },
  [Status.CHUANG_DAO_PING_NOT_MAX]: { button: 'roleInfo.preaching', tips: LENT_TIPS },
  [Status.ROLE_MAX]: {},
};

/** Seconds from one level to the next while the button is held. */
const REPEAT = 0.1;

/** Whether the role can be raised to a level. If not, tells the player why. */
function mayRaise(role: RoleInfo, level: number): boolean {
  if (!checkLevelLimit(level - 1)) return dal.user.purse.checkCostEnough(costsUpTo(role, level), true);
  Alert.show(LocaleFormat('roleInfo.levelLimit', level - 1));
  return false;
}

/** Raises an owned role: by a tap, by holding the button, or to a round level at once. */
export class LevelControls extends UIBasePanel {
  costs!: ItemCostList;
  tipsLabel!: Label;
  upgradeBtn!: MeskButton;
  btnEffect!: Node;
  maxMark!: Node;
  breachTip!: Label;
  xisuiNode!: Node;
  oneKeyGroup!: Node;
  oneKeyUpgradeBtn!: MeskButton;
  oneKeyFrom!: Label;
  oneKeyTo!: Label;
  private _role: RoleInfo | undefined;
  private _btnStatus = Status.UPGRADE;
  private _offeredLevel: number | undefined;
  /** The level that was asked for and has not come yet; 0 for none. */
  private _askedLevel = 0;
  /** The offer is for those who have shown that they want to raise somebody. */
  private _isAlreadyUpgrade = false;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.general.evtNoAnswer, this.stopAsking);
    this.listen(dal.role.levels.evtRoleUpLevelStateUpdate, count => (this._isAlreadyUpgrade ||= count > 0));
    guideSpot(this, 'roleUpgrade', () => this._btnStatus === Status.UPGRADE && this.upgradeBtn.node);
    guideSpot(this, 'roleBreak', () => this._btnStatus === Status.BREAK && this.upgradeBtn.node);
  }

  updateView(role: RoleInfo): void {
    if (role !== this._role) this.stopAsking();
    if (role.level >= this._askedLevel) this._askedLevel = 0;
    this._role = role;
    this.refresh();
  }

  onClick_BtnRoleUpgrade(): void {
    this.endRepeat();
    const role = this._role;
    if (!role) return;
    switch (this._btnStatus) {
      case Status.UPGRADE:
        if (this.isPlainLevelNext(role)) this.requestUpRoleLevel(role);
        break;
      case Status.BREAK:
        this.openBreak(role);
        break;
      case Status.UPGRADE_QUALITY:
        openRise(role);
        break;
      case Status.CHUANG_DAO_PING_MAX:
        WindowKit.instance.OpenWindow(EWindowType.CHUAN_DAO_PING);
        break;
      case Status.CHUANG_DAO_PING_NOT_MAX:
        Alert.show(Locale(LENT_TIPS));
        break;
    }
  }

  onLongTouch_BtnRoleUpgrade(): void {
    if (this._role && this._btnStatus === Status.UPGRADE) this.repeat(this._role);
    else this.onClick_BtnRoleUpgrade();
  }

  onClick_BtnOneKeyUpgrade(): void {
    const { _role: role, _offeredLevel: offer } = this;
    if (role && offer && offer > this.comingLevel(role)) this.requestUpRoleLevel(role, offer);
  }

  onClick_BtnWash(): void {
    WindowKit.instance.OpenWindow(EWindowType.GUI_ZHEN_TAN);
  }

  /**
   * The level that the role reaches with all levels that were asked for. They count before their answers come, or a
   * slow connection could carry the role over a break unasked.
   */
  private comingLevel(role: RoleInfo): number {
    return Math.max(role.level, this._askedLevel);
  }

  private isPlainLevelNext(role: RoleInfo): boolean {
    return statusOf(role, this.comingLevel(role)) === Status.UPGRADE;
  }

  private openBreak(role: RoleInfo): void {
    const level = role.level + 1;
    if (this._askedLevel > 0 || !mayRaise(role, level)) return;
    askForBreak(role, costsUpTo(role, level), () => this.requestUpRoleLevel(role));
  }

  private repeat(role: RoleInfo): void {
    if (this.isPlainLevelNext(role) && !this.requestUpRoleLevel(role)) return;
    const next = () => {
      if (!this.upgradeBtn.button.isPressed) return;
      if (this._btnStatus === Status.UPGRADE) this.repeat(role);
      else if (this._btnStatus === Status.BREAK) this.openBreak(role);
    };
    tween(this.node).delay(REPEAT).call(next).start();
  }

  private endRepeat(): void {
    stopTweens(this.node);
  }

  private stopAsking(): void {
    this.endRepeat();
    this._askedLevel = 0;
  }

  /** Answers whether the request went out. */
  private requestUpRoleLevel(role: RoleInfo, level = this.comingLevel(role) + 1): boolean {
    if (!mayRaise(role, level)) return false;
    dal.role.levels.UpRoleLevelRequest(role.instanceId, level - this.comingLevel(role));
    this._askedLevel = level;
    return true;
  }

  private refresh(): void {
    const role = this._role;
    if (!role) return;
    const status = statusOf(role);
    const { button, tips } = WORDS[status];
    const hasPrice = status === Status.UPGRADE || status === Status.BREAK;
    this._btnStatus = status;
    this.maxMark.active = status === Status.ROLE_MAX;
    this.breachTip.node.active = waitsForBreach(role);
    this.breachTip.text = LocaleFormat('roleInfo.tips.breach', CAP_BEFORE_BREACH);
    this.xisuiNode.active = status !== Status.ROLE_MAX && isFunctionOpen(EFunctionOpenId.ROLE_WASH);
    this.upgradeBtn.node.active = button !== undefined;
    this.upgradeBtn.buttonText!.text = Locale(button ?? null);
    this.tipsLabel.text = Locale(tips ?? null);
    this.costs.updateView(hasPrice ? costsUpTo(role, role.level + 1) : []);
    this.btnEffect.active = hasPrice && this.costs.checkCostEnough();
    this.showOffer(role, hasPrice && this._isAlreadyUpgrade ? oneKeyLevel(role) : undefined);
  }

  private showOffer(role: RoleInfo, level: number | undefined): void {
    this._offeredLevel = level;
    this.oneKeyGroup.active = level !== undefined;
    if (level === undefined) return;
    this.oneKeyUpgradeBtn.buttonText!.text = LocaleFormat('roleInfo.oneKeyUpgrade', level);
    this.oneKeyFrom.text = LocaleFormat('skillInfo_Level', role.level);
    this.oneKeyTo.text = LocaleFormat('skillInfo_Level', level);
  }
}

export const levelControls = prefab(LevelControls, f => (
  <Box width={572} height={124}>
    <Costs bind={f.costs} look="paper" top={-4} centerX={0} />
    <Text bind={f.tipsLabel} tone="gold" top={8} centerX={0} wrap={false} />
    <Column bindNode={f.maxMark} left={40} right={40} centerY={0} gap={space.small}>
      <Heading text="#roleInfo.maxLevel" />
      <Text bind={f.breachTip} tone="soft" align="center" wrap={false} />
    </Column>
    <SealButton
      name="BtnWash"
      bindNode={f.xisuiNode}
      icon={glyphPicture('cycle')}
      text="#roleInfo.wash"
      left={30}
      bottom={8}
    />
    <Box width={208} height={72} centerX={0} bottom={0}>
      <SpineKit bindNode={f.btnEffect} path={BUTTON_GLOW} animation="animation" isLoop={true} />
      <PrimaryButton name="BtnRoleUpgrade" bind={f.upgradeBtn} width={208} height={72} add={<Rapid />} />
    </Box>
    <Box bindNode={f.oneKeyGroup} width={172} height={76} right={0} bottom={0} active={false}>
      <SmallButton name="BtnOneKeyUpgrade" bind={f.oneKeyUpgradeBtn} width={172} height={52} top={0} />
      <Row gap={space.tight} centerX={0} bottom={-4}>
        <Text bind={f.oneKeyFrom} size="tiny" tone="soft" wrap={false} />
        <Sprite path={piece.mark.next} height={14} />
        <Text bind={f.oneKeyTo} size="tiny" tone="jade" bold={true} wrap={false} />
      </Row>
    </Box>
  </Box>
));
