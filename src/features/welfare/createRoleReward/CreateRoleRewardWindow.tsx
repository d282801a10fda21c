import { space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { parseRewardItemList, type RewardItem } from '#core/text/rewards';
import { Box, Column, Fill, type Label, type Node, prefab, Sprite } from '#engine';
import { art as guideArt } from '#ui/guide/overlay/art';
import { type RewardRow, Rewards } from '#ui/items/RewardRow';
import { bob } from '#ui/kit/effect/bob';
import { Inset, PrimaryButton, Shade, Sheet, Text } from '#ui/kit/look';
import { MessageGainReward } from '#ui/kit/queue';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { Banner } from '../gift/Banner';
import { art } from './art';

const SECONDS = 5;

/** The welcome of a new player. It asks for the gift at once, and hands it over at a tap or after a few seconds. */
export class CreateRoleRewardWindow extends UIBaseWindow {
  rewardLayout!: RewardRow;
  timeLabel!: Label;
  spirit!: Node;
  private _items: RewardItem[] = [];
  private _secondsLeft = SECONDS;
  private _isDrawn = false;
  private _isGiven = false;

  protected override start(): void {
    this._items = parseRewardItemList(dal.tploader.constantTpl.getConstantValueStr('frist.rewards'));
    this.rewardLayout.show(this._items, undefined, { showName: true });
    this.listen(dal.privilege.createRoleReward.evtCreateRoleReward, this.onGiven);
    this.listen(dal.general.evtNoAnswer, this.giveUp);
    dal.privilege.createRoleReward.drawCreateRoleReward();
    this.showTime();
    this.every(1, this.tick);
    bob(this.spirit, 8, 1.1);
  }

  onClick_BtnDraw(): void {
    if (this._isDrawn) return;
    this._isDrawn = true;
    this.handOver();
  }

  override onClick_BtnClose(): void {
    this.onClick_BtnDraw();
  }

  private tick(): void {
    if (this._isDrawn) return;
    this._secondsLeft--;
    this.showTime();
    if (this._secondsLeft <= 0) this.onClick_BtnDraw();
  }

  private showTime(): void {
    this.timeLabel.text = LocaleFormat('createRoleReward.time', this._secondsLeft);
  }

  private onGiven(): void {
    this._isGiven = true;
    this.handOver();
  }

  /** Only when the player has taken it and the server has given it. */
  private handOver(): void {
    if (!this._isDrawn || !this._isGiven) return;
    if (this._items.length > 0) dal.mq.push(new MessageGainReward({ items: this._items, simple: false }));
    this.leave();
  }

  /** What was not given is offered again at the next login. */
  private giveUp(): void {
    if (!this._isGiven) this.leave();
  }
}

export default prefab(CreateRoleRewardWindow, f => (
  <Fill>
    <Shade />
    <Sheet gap={space.small}>
      <Banner picture={art.morning()}>
        <I18nSprite pathKey="ui/createRoleReward/cjjs_txt_cjhl" />
        <Text text="#createRoleReward.words" size="small" tone="white" />
        <Box floating={true} right={-178} bottom={-34} width={168} height={224}>
          <Sprite bindNode={f.spirit} picture={guideArt.spirit()} width={168} height={224} />
        </Box>
      </Banner>
      <Inset padding={[20, 14, 46, 14]}>
        <Rewards bind={f.rewardLayout} scale={0.76} gap={44} justify="center" />
      </Inset>
      <Column gap={space.tight} align="center">
        <PrimaryButton name="BtnDraw" text="#common_oneKeyGet" />
        <Text name="Time" bind={f.timeLabel} size="small" tone="soft" />
      </Column>
    </Sheet>
  </Fill>
));
