import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Button, Component, type Label, type Node, prefab, Sprite } from '#engine';
import type { ESevenDayType } from '#enums';
import { RedDot, Text } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { art, DAY_BUTTON, daySign } from './art';
import { lookOf } from './looks';
import { absoluteDay } from './rules';

export class SevenDayButtonItem extends Component {
  button!: Button;
  ground!: Sprite;
  sign!: Sprite;
  dayText!: Label;
  lock!: Node;
  dot!: RedPointComponent;

  updateView(day: number, isSelected: boolean, type: ESevenDayType): void {
    this.node.name = `Day${day}`;
    this.ground.picture = art.dayGround(type, isSelected);
    this.sign.picture = daySign(day, isSelected);
    this.dayText.text = LocaleFormat('seven_day_challenge_1', absoluteDay(type, day));
    this.dayText.outlineColor = lookOf(type).tint;
    this.lock.active = absoluteDay(type, day) > dal.sevenDayChallenge.day;
    this.dot.updateTypeList([`sevenDayChallenge-${type}-${day}`]);
  }
}

export const dayButtonItem = prefab(SevenDayButtonItem, f => (
  <Sprite bind={f.ground} {...DAY_BUTTON} add={<Button bind={f.button} />}>
    <Sprite bind={f.sign} y={12} />
    <Text bind={f.dayText} size="small" tone="white" bold={true} outlineWidth={4} y={-25} />
    <Sprite name="Lock" bindNode={f.lock} path={piece.mark.lock_gold} width={26} height={26} left={2} top={2} />
    <RedDot bind={f.dot} right={-2} top={-4} />
  </Sprite>
));
