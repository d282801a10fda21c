import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { Box, type Label, Nested, prefab, Row } from '#engine';
import { EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { Answers, Heading, Inset, Popup, SignButton, SmallButton, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { SAVE_SLOTS } from '../rules';
import { type BatchIcons, batchIcons } from './BatchIcons';
import type { PoolData } from './openPool';

/** All slots are full: which one gives way to the new batch? */
export class EndlessTowerRecruitSelectWindow extends UIBaseWindow<PoolData> {
  nowResult!: BatchIcons;
  saveResult!: BatchIcons;
  slotLabel!: Label;
  private _slot = 1;

  onClick_BtnLeft(): void {
    this.showSlot(this._slot - 1 || SAVE_SLOTS);
  }

  onClick_BtnRight(): void {
    this.showSlot((this._slot % SAVE_SLOTS) + 1);
  }

  onClick_BtnOk(): void {
    dal.endlessTower.sendEndlessTowerRecruitReplaceRequest(this._slot, this.initData.endlessType);
  }

  onClick_BtnReplace(): void {
    this.close();
    WindowKit.instance.OpenWindow(EWindowType.ENDLESS_TOWER_RECRUIT_DRAW_SELECT, this.initData);
  }

  protected override initView(): void {
    this.listen(dal.endlessTower.evtEndlessTowerRecruitReplaceUpdate, () => {
      Alert.show(Locale('endlessTower.recruit.select.tips.replace'));
      this.leave();
    });
    // If the answer is lost with the connection, the next state closes the window.
    this.listen(dal.endlessTower.evtEndlessTowerInfoUpdate, () => {
      if (dal.endlessTower.getPool(this.initData.endlessType).recruitStatus) this.leave();
    });
    this.nowResult.show(dal.endlessTower.getPool(this.initData.endlessType).newDecomposes);
    this.showSlot(1);
  }

  private showSlot(slot: number): void {
    this._slot = slot;
    this.slotLabel.text = LocaleFormat('endlessTower.recruit.select.save2', slot);
    this.saveResult.show(dal.endlessTower.getPool(this.initData.endlessType).recruitsMap.get(slot));
  }
}

export default prefab(EndlessTowerRecruitSelectWindow, f => (
  <Popup title="#endlessTower.recruit.select.title">
    <Heading text="#endlessTower.recruit.select.now" />
    <Inset>
      <Nested of={batchIcons} bind={f.nowResult} />
    </Inset>
    <Heading text="#endlessTower.recruit.select.save" />
    <Inset>
      <Row gap={space.small}>
        <SignButton sign="left" name="BtnLeft" />
        <Title name="Slot" bind={f.slotLabel} size="heading" wrap={false} />
        <SignButton sign="right" name="BtnRight" />
        <Box grow={1} />
        <SmallButton name="BtnReplace" text="#endlessTower.recruit.draw" />
      </Row>
      <Nested of={batchIcons} bind={f.saveResult} />
    </Inset>
    <Answers name="BtnOk" text="#endlessTower.recruit.select.replace" />
  </Popup>
));
