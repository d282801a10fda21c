import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { tierAbove } from '#config/tables/damageSteps';
import type { Event } from '#core/Event';
import { FormatResValue } from '#core/text/FormatCommonNum';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { type Label, prefab, Row } from '#engine';
import { ButtonClickTime } from '#ui/kit/button/ButtonClickTime';
import type { MeskButton } from '#ui/kit/button/MeskButton';
import { ListView } from '#ui/kit/list';
import { Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { harmPrizeItem, type Standing } from './DemonBossHarmPrizeItem';

/** How a mode's damage prizes are claimed. */
export interface DamageClaim {
  /** The button shows. */
  isOffered(): boolean;
  isClaimed(): boolean;
  send(): void;
  readonly changed: Event;
}

interface HarmPrizes {
  /** The highest first. */
  readonly listData: readonly tpl.DamageRewardInfo[];
  readonly currentScore: number;
  readonly claim: DamageClaim;
}

/** The tiers of any boss that is fought for damage. */
export class DemonBossHarmPrizeWindow extends UIBaseWindow<HarmPrizes> {
  allHurt!: Label;
  listView!: ListView<tpl.DamageRewardInfo, Standing>;
  drawBtn!: MeskButton;

  protected override onLoad(): void {
    super.onLoad();
    const { listData, currentScore, claim } = this.initData;
    const next = tierAbove(listData, currentScore);
    const score = FormatResValue(currentScore);
    this.allHurt.text = next
      ? LocaleFormat('maxDamgeDistance', score, FormatResValue(next.damage() - currentScore))
      : score;
    this.listen(claim.changed, this.updateView);
    this.updateView(() => this.listView.selectItemToScrollTop(next ? Math.max(0, listData.indexOf(next) - 1) : 0));
  }

  onClick_DrawBtn(): void {
    this.initData.claim.send();
  }

  private updateView(done?: () => void): void {
    const { listData, currentScore: myHurt, claim } = this.initData;
    const isClaimed = claim.isClaimed();
    this.drawBtn.node.active = claim.isOffered();
    this.drawBtn.grayscale = isClaimed;
    this.drawBtn.buttonText!.text = Locale(isClaimed ? 'base_hadDraw' : 'base_draw');
    this.listView.InitWithNum(listData.length, listData, { myHurt, isClaimed }, done);
  }
}

export default prefab(DemonBossHarmPrizeWindow, f => (
  <Popup title="#demonBoss.prizes" width={616}>
    <Row gap={space.small} justify="center">
      <Text text="#demonBoss.total" size="small" tone="soft" />
      <Text name="Total" bind={f.allHurt} size="small" tone="cinnabar" bold={true} />
    </Row>
    <ListView name="Tiers" bind={f.listView} m_CellGameObject={harmPrizeItem} m_Spacing={0} height={560} />
    <Row justify="center">
      <PrimaryButton name="DrawBtn" bind={f.drawBtn} add={<ButtonClickTime />} />
    </Row>
  </Popup>
));
