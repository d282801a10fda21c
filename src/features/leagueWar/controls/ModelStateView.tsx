import { mix } from '#art/svg';
import { color } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, type Label, type Node, prefab, Sprite, tween } from '#engine';
import { EBattleModel } from '#enums';
import { outlined, Text, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { hudArt } from '../hud/art';
import { Countdown, secondsFromNow } from '../hud/Countdown';

const UNROLL = 0.25;
/** Sets the banner off against the grass. */
const SHADE = 0.45;

const modes = {
  [EBattleModel.SAFE]: { tint: 0x63eba8, title: 'slg.mode.safe', detail: 'slg.safe.detail', of: 'slg.detail.title' },
  [EBattleModel.FIGHT]: {
    tint: 0xf84e4e,
    title: 'slg.mode.fight',
    detail: 'slg.battle.detail',
    of: 'slg.detail.benying',
  },
};

/** Counts the last seconds before a mode begins, across the screen. */
export class ModelStateView extends UIBasePanel {
  banner!: Node;
  ground!: Sprite;
  title!: Label;
  detail!: Label;
  number!: Label;
  private readonly _countdown = new Countdown(this);

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.league.evtModelStateCountDownEvent, this.announce);
  }

  private announce({ model, countTime }: { model: EBattleModel; countTime: number }): void {
    const { tint, title, detail, of } = modes[model];
    this.ground.picture = hudArt.band(mix(tint, color.nightDeep, SHADE));
    this.title.text = Locale(title);
    this.detail.text = LocaleFormat(detail, Locale(of));
    this.banner.active = true;
    this.banner.scaleY = 0;
    tween(this.banner).to(UNROLL, { scaleY: 1 }, 'backOut').start();
    this._countdown.until(
      secondsFromNow(countTime - 1),
      seconds => (this.number.text = String(seconds)),
      () => (this.banner.active = false),
    );
  }
}

export const modelStateView = prefab(ModelStateView, f => (
  <Box width={0} height={0}>
    <Sprite name="ModeBanner" bind={f.ground} bindNode={f.banner} width={760} height={190} active={false}>
      <Title bind={f.title} fontSize={44} color={color.goldLight} {...outlined} y={56} />
      <Text bind={f.detail} tone="white" {...outlined} y={8} />
      <Title bind={f.number} fontSize={64} color={color.white} {...outlined} y={-48} />
    </Sprite>
  </Box>
));
