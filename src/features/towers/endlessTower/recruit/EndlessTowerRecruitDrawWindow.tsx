import { color, textSize } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { type Label, Nested, prefab, RichText } from '#engine';
import { Answers, Inset, Popup, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type BatchIcons, batchIcons } from './BatchIcons';
import type { PoolData } from './openPool';

export interface ClaimData extends PoolData {
  readonly saveIdx: number;
  /** After the claim has succeeded. */
  readonly callback?: () => void;
}

/** The last question before a slot is claimed and the others are lost. */
export class EndlessTowerRecruitDrawWindow extends UIBaseWindow<ClaimData> {
  titleLabel!: Label;
  tipsLabel!: RichText;
  icons!: BatchIcons;

  onClick_BtnOk(): void {
    dal.endlessTower.sendEndlessTowerRecruitRewardRequest(this.initData.saveIdx, this.initData.endlessType);
  }

  protected override initView(): void {
    const { endlessType, saveIdx } = this.initData;
    this.titleLabel.text = LocaleFormat('endlessTower.recruit.select.save2', saveIdx);
    this.tipsLabel.text = LocaleFormat('endlessTower.recruit.select.save3', saveIdx);
    this.icons.show(dal.endlessTower.getPool(endlessType).recruitsMap.get(saveIdx));
    this.listen(dal.endlessTower.evtEndlessTowerRecruitRewardUpdate, this.closeIfClaimed);
    // If the answer is lost with the connection, the next state closes the window.
    this.listen(dal.endlessTower.evtEndlessTowerInfoUpdate, this.closeIfClaimed);
  }

  private closeIfClaimed(): void {
    const { endlessType, callback } = this.initData;
    if (dal.endlessTower.getPool(endlessType).hasBegun) return;
    this.leave();
    callback?.();
  }
}

export default prefab(EndlessTowerRecruitDrawWindow, f => (
  <Popup title="#endlessTower.recruit.draw.title">
    <Inset>
      <Title bind={f.titleLabel} size="heading" align="center" />
      <Nested of={batchIcons} bind={f.icons} />
    </Inset>
    <RichText bind={f.tipsLabel} fontSize={textSize.body} color={color.ink} align="center" />
    <Answers name="BtnOk" />
  </Popup>
));
