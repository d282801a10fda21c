import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Grid, Nested, prefab } from '#engine';
import { Popup } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { campDraws, priceOf } from '../rules/draws';
import { type CampCard, campCard } from '../views/CampCard';
import { askForCamp, HALL_CAMPS, isCampOpen } from './camps';

/** All camps side by side, each with the incense that the player has for it. */
export class RecruitChangeCampWindow extends UIBaseWindow {
  cards: CampCard[] = [];

  protected override initView(): void {
    for (const card of this.cards) {
      card.node.active = isCampOpen(card.camp);
      if (!card.node.active) continue;
      card.setSelect(dal.recruit.camps.curCamp);
      card.cost.showHeld(priceOf(campDraws(dal.tploader, card.camp)[0]));
      card.button.onClick = () => {
        askForCamp(card.camp);
        this.leave();
      };
    }
  }
}

export default prefab(RecruitChangeCampWindow, f => (
  <Popup title="#recruit.changeCamp.title" width={610}>
    <Grid columns={3} gap={space.medium}>
      {HALL_CAMPS.map(camp => (
        <Nested of={campCard} name={`Camp${camp}`} bind={f.cards.each} set={{ camp }} />
      ))}
    </Grid>
  </Popup>
));
