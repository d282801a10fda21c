import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { type Label, prefab, type Ref, Row } from '#engine';
import { Answers, Inset, Popup, SignButton, Text } from '#ui/kit/look';
import { joinTypeName } from '../joining/joinTypes';
import { EJoinType } from '../rules/limits';
import { MemberWindow } from '../SideWindow';

const TYPES = 3;
const LEVEL_STEP = 5;

/** How players may join, and from which level. */
export class ZongMenJoinCondition extends MemberWindow {
  LabelJoinCondition!: Label;
  LabelLevelCondition!: Label;
  mType: number = EJoinType.AT_ONCE;
  mLevel = 1;
  protected override readonly right = 'admit';

  protected override onLoad(): void {
    super.onLoad();
    this.mType = this.side.applyType || EJoinType.AT_ONCE;
    this.mLevel = this.side.applyLevel || 1;
    this.refresh();
  }

  onClick_BtnLeft(): void {
    this.turnType(-1);
  }

  onClick_BtnRight(): void {
    this.turnType(1);
  }

  onClick_BtnLeft1(): void {
    this.stepLevel(-LEVEL_STEP);
  }

  onClick_BtnRight1(): void {
    this.stepLevel(LEVEL_STEP);
  }

  onClick_BtnOk(): void {
    dal.guild.changeGuildConditionRequest(this.mType, this.mLevel, this.league);
    this.leave();
  }

  private turnType(by: number): void {
    this.mType = ((this.mType - 1 + by + TYPES) % TYPES) + 1;
    this.refresh();
  }

  /** Level 1 counts as 0, so that the steps from there are round. */
  private stepLevel(by: number): void {
    this.mLevel = Math.max(1, (this.mLevel === 1 ? 0 : this.mLevel) + by);
    this.refresh();
  }

  private refresh(): void {
    this.LabelJoinCondition.text = Locale(joinTypeName(this.mType));
    this.LabelLevelCondition.text = LocaleFormat('common_LV', this.mLevel);
  }
}

interface DialProps {
  readonly text: string;
  readonly value: Ref<Label>;
  readonly buttons: readonly [down: string, up: string];
}

const Dial = ({ text, value, buttons: [down, up] }: DialProps) => (
  <Inset>
    <Row gap={space.small} padding={[0, 0, 0, 12]}>
      <Text text={text} tone="soft" grow={1} />
      <SignButton sign="left" name={down} />
      <Text bind={value} size="heading" bold={true} width={140} align="center" />
      <SignButton sign="right" name={up} />
    </Row>
  </Inset>
);

export default prefab(ZongMenJoinCondition, f => (
  <Popup title="#guild.condition.title">
    <Dial text="#guild.condition.type" value={f.LabelJoinCondition} buttons={['BtnLeft', 'BtnRight']} />
    <Dial text="#guild.condition.level" value={f.LabelLevelCondition} buttons={['BtnLeft1', 'BtnRight1']} />
    <Answers name="BtnOk" />
  </Popup>
));
