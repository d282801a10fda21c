import { qualityBack, qualityBox } from '#art/pieces';
import { color } from '#art/theme';
import type { ItemIconOptions, ItemIconParamsInfo } from '#config/values';
import { Box, Component, type Node, prefab, Sprite, stopTweens, type Touch, tween } from '#engine';
import { EQualityType } from '#enums';
import { Title } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { ICON_SIZE, Icon, type ItemIcon, shineOf } from '../icon';
import { changeDetail, type PrizeChoice } from './BuyGiftPrizeDetailView';
import type { FundDayItemInfo } from './FundDayItemInfo';
import { iconOfPrize, type Prize } from './Prize';

const SCALE = 0.7;
const BLINK_SECONDS = 0.4;

export interface SlotOptions {
  readonly fundDayInfo?: FundDayItemInfo;
  /** Laid over the slot's own. */
  readonly itemIconOption?: ItemIconOptions;
}

/** The prize of a gift day. Where the player may pick one of several, a question mark blinks until one is picked. */
export class BuyGiftPrizeItemIcon<Owner = unknown> extends Component {
  itemIcon!: ItemIcon;
  movePrize!: Node;
  mark!: Node;
  private _currentAward: ItemIconParamsInfo | undefined;
  private _canTouch = true;
  private _prizes: readonly Prize[] = [];
  private _isOptional = false;
  private _options: SlotOptions = {};
  private _chosen: Pick<Prize, 'idx'> | undefined;
  private _info: Owner | undefined;
  private _onSelect: { handle(info: Owner, idx: number): unknown } | undefined;

  /** The prize that shows; none while a choice is due. */
  get currentAward(): ItemIconParamsInfo | undefined {
    return this._currentAward;
  }

  updateGiftList(prizes: readonly Prize[], isOptional: boolean, options: SlotOptions = {}): void {
    this._prizes = prizes;
    this._isOptional = isOptional;
    this._options = options;
    this.updateView();
  }

  updateChangeItem(chosen?: Pick<Prize, 'idx'>): void {
    this._chosen = chosen;
    this.updateView();
  }

  /** Sets what the select handler gets besides the choice. */
  initInfo(info: Owner): void {
    this._info = info;
  }

  /** The handler sends the choice and closes the picker. */
  onSelectCallBack(handle: (info: Owner, idx: number) => unknown): void {
    this._onSelect = { handle };
  }

  setNodeTouchState(canTouch: boolean): void {
    this._canTouch = canTouch;
  }

  protected override onLoad(): void {
    // Takes the tap from the list's cell around it, which would only tell the player to choose first.
    this.movePrize.on('touchEnd', this.openPicker, this, true);
  }

  private get awaitsChoice(): boolean {
    return this._isOptional && this._prizes.length > 1 && !this._chosen;
  }

  private updateView(): void {
    const isMystery = this._prizes.length === 0 || this.awaitsChoice;
    this.itemIcon.node.active = !isMystery;
    this.showMark(isMystery);
    if (isMystery) this._currentAward = undefined;
    else this.showPrize(this._chosen?.idx ?? 0);
  }

  private showMark(isShown: boolean): void {
    if (this.movePrize.active === isShown) return;
    this.movePrize.active = isShown;
    stopTweens(this.mark);
    this.mark.opacity = 255;
    if (isShown)
      tween(this.mark).to(BLINK_SECONDS, { opacity: 0 }).to(BLINK_SECONDS, { opacity: 255 }).repeat().start();
  }

  private showPrize(idx: number): void {
    const prize = this._prizes[idx];
    if (!prize) {
      console.warn('error reward length :::', this._prizes.length, idx);
      return;
    }
    const { fundDayInfo, itemIconOption } = this._options;
    const isPlain = fundDayInfo?.opt.displayItemSp?.some(({ type, id }) => type === prize.type && id === prize.id);
    const icon = iconOfPrize(prize);
    const effectInfo = isPlain ? undefined : shineOf(icon);
    // A tap on a day that is due claims it, and must open no tips.
    icon.resetOptions({ scale: SCALE, canTouch: !fundDayInfo?.canClaim, effectInfo, ...itemIconOption });
    this.itemIcon.updateView(icon);
    this._currentAward = icon;
  }

  private openPicker({ isDrag }: Touch): void {
    if (isDrag || !this._canTouch || !this.awaitsChoice) return;
    const info = this._info as Owner;
    const choice: PrizeChoice = { reward: this._prizes, clickCallBack: idx => this._onSelect?.handle(info, idx) };
    WindowKit.instance.PushView(changeDetail, choice);
  }
}

const SIDE = ICON_SIZE * SCALE;

export const buyGiftPrizeItemIcon = prefab(BuyGiftPrizeItemIcon, f => (
  <Box width={SIDE} height={SIDE}>
    <Icon bind={f.itemIcon} scale={SCALE} />
    <Sprite name="mystery" bindNode={f.movePrize} path={qualityBack(EQualityType.GUANHAI)} width={SIDE} active={false}>
      <Sprite path={qualityBox(EQualityType.GUANHAI)} width={SIDE} height={SIDE} />
      <Title bindNode={f.mark} text="?" fontSize={48} tone="white" outlineColor={color.goldDeep} outlineWidth={4} />
    </Sprite>
  </Box>
));
