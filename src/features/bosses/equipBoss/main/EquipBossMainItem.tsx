import { color, space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { FunctionOpenConditionDetectionStr } from '#core/opening/FunctionOpenConditionDetection';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Column, type Label, type Node, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import { roleIcon } from '#roles/views';
import { type ResourceSmallIcon, SmallIcon } from '#ui/items/counters';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { CommonRecordWindow } from '#ui/items/records/CommonRecordWindow';
import { Alert } from '#ui/kit/alert';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, SmallButton, SmallPrimaryButton, Text, Title } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { bossOf, stageTitle } from '../bosses';
import { energyOf, isCleared, isReached, SWEEP_TIER } from '../rules';
import { gmVipLevel, offerGmVip, openEnergyWay } from '../ways';

export interface GroupPlace {
  readonly page: number;
  readonly groupId: number;
}

function unlockText(condition: string): string {
  const stage = dal.tploader.stageDataTpl.getStageDataTpl(Number(condition.split('_')[1]));
  return LocaleFormat('equipBoss.main.item.unlock.tips', Locale(stage?.stagename() ?? ''));
}

/** One stage of a group. */
export class EquipBossMainItem extends ListViewItem<tpl.EquipBossTpl, GroupPlace> {
  bossIcon!: ItemIcon;
  number!: Label;
  rewards!: RewardRow;
  costRow!: Node;
  energyIcon!: ResourceSmallIcon;
  cost!: Label;
  unlockHint!: Label;
  recordBtn!: MeskButton;
  challengeBtn!: MeskButton;
  againBtn!: MeskButton;
  lockBtn!: MeskButton;
  private _stage!: tpl.EquipBossTpl;
  private _place!: GroupPlace;

  private get isLack(): boolean {
    return dal.equipBoss.getEnergy(this._place.page) < this._stage.cost();
  }

  override OnInitItem(stages: readonly tpl.EquipBossTpl[], place: GroupPlace): void {
    const stage = stages[this._index];
    const boss = bossOf(stage);
    this._stage = stage;
    this._place = place;
    this.bossIcon.updateView(roleIcon(boss.roleId(), { quality: boss.quality() }));
    this.number.text = stageTitle(this._index);
    this.rewards.show(elements(stage, 'showReward'));
    this.energyIcon.showView(energyOf(dal.tploader, place.page));
    this.cost.text = String(stage.cost());
    this.cost.color = this.isLack ? color.cinnabar : color.jadeDeep;
    this.showLock();
    this.recordBtn.button.onClick = () => CommonRecordWindow.open({ typeStr: 'equipBoss', id: stage.id() });
    this.challengeBtn.button.onClick = this.againBtn.button.onClick = () => this.challenge();
    this.lockBtn.button.onClick = () => this.tellWhyLocked();
  }

  private showLock(): void {
    const { _stage: stage } = this;
    const progress = dal.equipBoss.getProgress(this._place.groupId);
    const condition = stage.condition() ?? '';
    const isMet = condition === '' || FunctionOpenConditionDetectionStr(condition);
    const isUnlocked = isMet && isReached(stage, progress);
    const showsHint = !isMet && progress === stage.preId();
    this.lockBtn.node.active = !isUnlocked;
    this.lockBtn.grayscale = true;
    this.challengeBtn.node.active = isUnlocked && !isCleared(stage, progress);
    this.againBtn.node.active = isUnlocked && isCleared(stage, progress);
    this.costRow.active = !showsHint;
    this.unlockHint.node.active = showsHint;
    if (showsHint) this.unlockHint.text = unlockText(condition);
  }

  private challenge(): void {
    const data = { tplInfo: this._stage, level: this._index, ...this._place };
    if (!this.isLack) WindowKit.instance.OpenWindow(EWindowType.EQUIP_BOSS_CHALLENGE, data);
    else if (gmVipLevel() < SWEEP_TIER) offerGmVip();
    else Alert.show(LocaleFormat('base_tips_noItem', this.energyName()));
  }

  private energyName(): string {
    return LocaleDesc(dal.tploader.resourceTpl.getResourceTpl(energyOf(dal.tploader, this._place.page))?.name());
  }

  private tellWhyLocked(): void {
    if (this.isLack) openEnergyWay(this._place.page);
    else Alert.show(Locale('equipBoss.main.lock.tips'));
  }
}

export const stageItem = prefab(EquipBossMainItem, f => (
  <ListRow gap={space.small} padding={[0, 16, 4, 18]}>
    <Icon bind={f.bossIcon} scale={0.7} />
    <Column grow={1} gap={2} align="start">
      <Title bind={f.number} size="body" wrap={false} />
      <Rewards bind={f.rewards} scale={0.5} width={210} justify="start" />
    </Column>
    <Column height={88} justify="end">
      <SmallButton name="BtnRecord" bind={f.recordBtn} text="#equipBoss.records" width={92} />
    </Column>
    <Column width={128} height={88} gap={2} align="center" justify="end">
      <Row bindNode={f.costRow} gap={4}>
        <SmallIcon bind={f.energyIcon} size={30} />
        <Text name="Cost" bind={f.cost} size="small" bold={true} />
      </Row>
      <Text
        bind={f.unlockHint}
        size="small"
        tone="cinnabar"
        width={128}
        height={28}
        align="center"
        wrap={false}
        overflow="shrink"
      />
      <SmallPrimaryButton name="BtnChallenge" bind={f.challengeBtn} text="#buzhen_game_9" />
      <SmallButton name="BtnAgain" bind={f.againBtn} text="#kunLun_stage1" />
      <SmallButton name="BtnLock" bind={f.lockBtn} text="#equipBoss.locked" grayscaleCanClick={true} />
    </Column>
  </ListRow>
));
