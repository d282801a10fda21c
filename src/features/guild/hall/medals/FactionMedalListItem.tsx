import { color, space, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Button, Column, type Label, Nested, prefab, RichText, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { ListRow, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { medalArt } from '../art/medals';
import { describeMission, Ink, missionsOf, nameWithState, showClaimTip, shownLevelOf } from './missions';
import { type PrizeBox, prizeBox } from './PrizeBox';

/** A medal at its present level. */
export class FactionMedalListItem extends UIBasePanel {
  icon!: Sprite;
  level!: Label;
  medalName!: Label;
  description!: RichText;
  tip!: Label;
  box!: PrizeBox;
  private _type = 0;

  init(type: number): void {
    const { state, level } = dal.guild.checkGuildMadalActive(type);
    const mission = missionsOf(type)[shownLevelOf(type) - 1];
    this._type = type;
    this.icon.picture = medalArt.medal(type, state);
    this.level.text = LocaleFormat('common_LV', level);
    this.medalName.text = nameWithState(type, state);
    this.description.text = describeMission(mission);
    showClaimTip(this.tip, mission);
    this.box.node.active = mission.rewardsLength() > 0;
    this.box.show(type);
  }

  onClick_BtnMedal(): void {
    WindowKit.instance.OpenWindow(EWindowType.FACTION_MEDAL_INFO, { type: this._type });
  }
}

export const medalItem = prefab(FactionMedalListItem, f => (
  <ListRow kind="dark" height={146} gap={space.small} padding={[0, 20, 4, 14]}>
    <Row name="BtnMedal" grow={1} gap={space.medium} add={<Button />}>
      <Column gap={-18} align="center">
        <Sprite bind={f.icon} width={112} height={112} />
        <Text bind={f.level} size="small" tone="white" bold={true} outlineColor={color.ink} outlineWidth={3} />
      </Column>
      <Column grow={1} gap={2}>
        <Title bind={f.medalName} size="body" tone="light" wrap={false} />
        <RichText bind={f.description} fontSize={textSize.small} color={Ink.DESCRIPTION} />
        <Text name="Tip" bind={f.tip} size="tiny" />
      </Column>
    </Row>
    <Nested of={prizeBox} name="BtnPrize" bind={f.box} />
  </ListRow>
));
