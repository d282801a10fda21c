import { piece } from '#art/pieces';
import { color } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import type { IconStatus } from '#config/values';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { inMilliseconds, MINUTE } from '#core/time/units';
import { Button, Component, type Label, prefab, Sprite } from '#engine';
import { ENoviceSignType } from '#enums';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { ESoundType } from '#ui/kit/ESoundType';
import { Text } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';

/** A prize of the hundred draws, for a day or for time online. A tap claims it when it is due. */
export class HundredDrawsItem extends Component {
  bg!: Sprite;
  button!: Button;
  title!: Label;
  icon!: ItemIcon;

  updateView(row: tpl.NoviceSignTpl): void {
    const { noviceSign } = dal;
    this.title.text = LocaleFormat('novice_sign_4', row.day());
    this.show(elements(row, 'reward'), noviceSign.statusOfDay(row), () =>
      noviceSign.NoviceSignGetReward(ENoviceSignType.HUNDRED_DRAW),
    );
  }

  updateViewTime(row: tpl.NoviceSignTimeTpl): void {
    const { noviceSign } = dal;
    this.title.text = LocaleFormat('novice_sign_5', inMilliseconds(row.time()) / MINUTE);
    this.show(elements(row, 'reward'), noviceSign.statusOfTime(row), () => noviceSign.NoviceSignGetTimeReward());
  }

  private show(rewards: readonly tpl.RewardInfo[], iconStatus: IconStatus, claim: () => void): void {
    const { canDraw } = iconStatus;
    this.bg.path = canDraw ? piece.row.selected : piece.row.shade;
    this.title.color = canDraw ? color.cinnabar : color.inkSoft;
    this.icon.updateView(iconOf(rewards.at(-1)!, { canTouch: !canDraw, iconStatus }));
    this.button.onClick = () => {
      if (!canDraw) return;
      playSound(ESoundType.DRAW);
      claim();
    };
  }
}

export const hundredDrawsItem = prefab(HundredDrawsItem, f => (
  <Sprite bind={f.bg} path={piece.row.shade} width={108} height={136} add={<Button bind={f.button} />}>
    <Icon bind={f.icon} scale={0.66} y={12} />
    <Text bind={f.title} size="small" bold={true} wrap={false} centerX={0} bottom={14} />
  </Sprite>
));
