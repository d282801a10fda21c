import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { setBattleConfigGuiGuFreely } from '#battle/fightTypes/guiGuFreely';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Box, Column, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EFightType, EWindowType } from '#enums';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListViewItem } from '#ui/kit/list';
import { ListRow, SmallButton, SmallPrimaryButton, Tag, Text, Title } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import type { GuiGuActivityInfo } from '../../../records';

type Trial = tpl.GuiGuFreelyFightTpl;

export class GuiGuFreelyFightItem extends ListViewItem<Trial, GuiGuActivityInfo> {
  ground!: Sprite;
  numberText!: Label;
  nameText!: Label;
  description!: Label;
  reward!: RewardRow;
  lentBtn!: MeskButton;
  battleBtn!: MeskButton;
  waitText!: Label;
  lockNode!: Node;
  clearedNode!: Node;

  override OnInitItem(trials: readonly Trial[], record: GuiGuActivityInfo): void {
    const trial = trials[this._index];
    const reward = trial.reward();
    const isCleared = trial.id() <= record.currId;
    this.numberText.text = String(trial.stageId());
    this.nameText.text = LocaleDesc(trial.stageName());
    this.description.text = LocaleDesc(trial.description());
    this.reward.show(reward ? [reward] : [], { hadDraw: isCleared });
    this.showState(record.daysUntil(trial), trial.id() === record.nextTrial?.id(), isCleared);
    this.lentBtn.button.onClick = () => WindowKit.instance.OpenWindow(EWindowType.GUI_GU_FREELY_ROLE_PREVIEW, trial);
    this.battleBtn.button.onClick = () =>
      dal.battle.openBattle(EFightType.GUI_GU_FREELY, setUp => setBattleConfigGuiGuFreely(setUp, trial));
  }

  private showState(daysLeft: number, isNext: boolean, isCleared: boolean): void {
    const isOpen = daysLeft === 0;
    this.ground.path = !isOpen ? piece.row.shade : isNext ? piece.row.selected : piece.row.plain;
    this.waitText.node.active = !isOpen;
    this.waitText.text = LocaleFormat('seven_day_challenge_8', daysLeft);
    this.battleBtn.node.active = isOpen && isNext;
    this.clearedNode.active = isOpen && isCleared;
    this.lockNode.active = isOpen && !isNext && !isCleared;
  }
}

export const fightItem = prefab(GuiGuFreelyFightItem, f => (
  <ListRow bindGround={f.ground} height={144} gap={space.small}>
    <Rewards bind={f.reward} scale={0.75} />
    <Column grow={1} gap={space.tight}>
      <Row gap={space.tight}>
        <Tag bindText={f.numberText} />
        <Title name="Name" bind={f.nameText} size="heading" wrap={false} />
      </Row>
      <Text bind={f.description} size="small" tone="soft" />
    </Column>
    <Column width={128} gap={4}>
      <SmallButton name="BtnLent" bind={f.lentBtn} text="#guiGu.lent" />
      <Box width={128} height={56}>
        <SmallPrimaryButton name="BtnBattle" bind={f.battleBtn} text="#guiGu.fight" />
        <Text name="Waits" bind={f.waitText} size="small" tone="soft" bold={true} wrap={false} />
        <Text name="Locked" bindNode={f.lockNode} text="#guiGu.firstTheLast" size="small" tone="faint" bold={true} />
        <Row name="Cleared" bindNode={f.clearedNode} gap={4}>
          <Sprite path={piece.mark.check} width={30} />
          <Text text="#guiGu.passed" size="small" tone="jade" bold={true} wrap={false} />
        </Row>
      </Box>
    </Column>
  </ListRow>
));
