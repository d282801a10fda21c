/*
 * Draws one award slot of a round, either as a button that asks for a choice or as an item icon.
 * The owner calls updateView with the record and the award's row on each refresh, and a remembered
 * key of the drawn state turns repeated calls into no-ops. A tap then leads to one of two places:
 * a claim request for an award that is due, or the choosing window for a final award that is still
 * open.
 */
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Box, Button, Column, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { Icon, type ItemIcon, iconOf } from '#ui/items/icon';
import { Badge, outlined, Text } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import type { WitchAdventureActivityInfo } from '../../records';
import { art } from '../art';
import { NO_CHOICE } from '../rules';

type Award = tpl.ActHuaDengStreetTurnAwardTpl;

const SLOT_WIDTH = 72;
const Scale = { PLAIN: 0.55, FINAL: 0.6 };

/** One award of the round. The final one is chosen here, and can be changed until it is reached. */
export class HuaDengStreetGameSubStageAwardItems extends Component {
  award!: ItemIcon;
  chooseNode!: Button;
  chooseDot!: Node;
  startProgress!: Label;
  /** Drawing the same again would restart the icon's glow. */
  private _drawn = '';

  updateView(record: WitchAdventureActivityInfo, row: Award): void {
    const isFinal = row.finalAwardLength() > 0;
    // Ordinary awards have nothing to choose, so they use a fixed 0. It has to differ from
    // NO_CHOICE, or they would show the choose button instead of their icon.
    const choice = isFinal ? record.advInfo.selectIdx : 0;
    const iconStatus = { canDraw: record.isClaimable(row), hadDraw: record.isClaimed(row) };
    // Row 7 with choice 2, claimable and not yet claimed, gives "7,2,true,false". Whatever else
    // the slot comes to show must join this key, or a change in it would not be drawn.
    const state = [row.id(), choice, iconStatus.canDraw, iconStatus.hadDraw].join();
    if (state === this._drawn) return;
    this._drawn = state;

    const choose = () =>
      WindowKit.instance.OpenWindow(EWindowType.HUA_DENG_STREET_CHOOSE_AWARD, {
        info: record,
        tpl: row,
        default: choice,
      });
    this.startProgress.text = String(row.starNumProgress());
    this.chooseNode.node.active = choice === NO_CHOICE;
    this.chooseNode.onClick = choose;
    this.chooseDot.active = iconStatus.canDraw;
    this.award.node.active = choice !== NO_CHOICE;
    // Without a choice there is no index to pass to finalAward, and the icon has just been hidden.
    if (choice === NO_CHOICE) return;

    const canChange = isFinal && !iconStatus.hadDraw;
    const customTouch = () => {
      // Claiming goes before changing: once the final award is due, a tap takes it and no longer
      // opens the choice.
      if (iconStatus.canDraw) dal.activity.onGetAdventureStarAwardReq(record.actId, row.id());
      else if (canChange) choose();
    };
    const prize = isFinal ? row.finalAward(choice) : row.reward(0);
    const scale = isFinal ? Scale.FINAL : Scale.PLAIN;
    // canTouch is on just when customTouch would do nothing, so the two ways of handling a tap do
    // not overlap.
    this.award.updateView(
      iconOf(prize!, { scale, iconStatus, canTouch: !iconStatus.canDraw && !canChange, customTouch }),
    );
  }
}

export const awardSlot = prefab(HuaDengStreetGameSubStageAwardItems, f => (
  <Column width={SLOT_WIDTH} gap={22} align="center">
    <Box width={SLOT_WIDTH} height={68}>
      <Icon name="Award" bind={f.award} scale={Scale.PLAIN} />
      <Sprite name="Choose" picture={art.choose()} add={<Button bind={f.chooseNode} />}>
        <Text text="#huaDengStreet.choose" size="tiny" tone="light" {...outlined} bottom={3} />
        <Badge bindNode={f.chooseDot} />
      </Sprite>
    </Box>
    <Row gap={2}>
      <Sprite picture={art.star()} width={18} height={18} />
      <Text bind={f.startProgress} size="tiny" tone="white" bold={true} wrap={false} />
    </Row>
  </Column>
));
