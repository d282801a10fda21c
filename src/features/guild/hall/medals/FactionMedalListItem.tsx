import { color, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Button, type Label, Nested, prefab, RichText, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { oneLine, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import { CABINET, NICHE } from '../art/cabinet';
import { medalArt } from '../art/medals';
import { MedalPaper } from './MedalPaper';
import { describeMission, missionsOf, nameWithState, PaperInk, showClaimTip, shownLevelOf } from './missions';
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
    this.description.text = describeMission(mission, '', PaperInk);
    showClaimTip(this.tip, mission, PaperInk);
    this.box.node.active = mission.rewardsLength() > 0;
    this.box.show(type);
  }

  onClick_BtnMedal(): void {
    WindowKit.instance.OpenWindow(EWindowType.FACTION_MEDAL_INFO, { type: this._type });
  }
}

export const medalItem = prefab(FactionMedalListItem, f => (
  <Box width={CABINET.cell} height={CABINET.rowHeight}>
    <Box name="BtnMedal" left={6} top={12} width={126} height={NICHE - 14} add={<Button />}>
      <Sprite bind={f.icon} width={126} height={126} y={6} />
      <Text bind={f.level} tone="white" bold={true} outlineColor={color.ink} outlineWidth={4} y={-54} />
    </Box>
    <MedalPaper>
      <Title bind={f.medalName} size="small" align="center" height={28} {...oneLine} />
      <RichText bind={f.description} fontSize={textSize.tiny} color={color.ink} align="center" />
      <Text name="Tip" bind={f.tip} size="tiny" bold={true} align="center" />
    </MedalPaper>
    <Nested of={prizeBox} name="BtnPrize" bind={f.box} scale={0.72} x={62} y={CABINET.rowHeight / 2 - NICHE + 32} />
  </Box>
));
