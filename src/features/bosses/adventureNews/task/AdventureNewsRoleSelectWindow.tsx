import { dal } from '#core/dal';
import { Nested, prefab } from '#engine';
import { Popup, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type FreeRoles, freeRolesOf } from './FreeRoles';

/** A larger list of the free roles. It goes when all slots are taken. */
export class AdventureNewsRoleSelectWindow extends UIBaseWindow<{ slots: number; errandId: number }> {
  freeRoles!: FreeRoles;

  protected override isStillThere(): boolean {
    return dal.adventureNews.isOnOffer(this.initData.errandId);
  }

  protected override onLoad(): void {
    super.onLoad();
    const { slots } = this.initData;
    this.freeRoles.slots = slots;
    this.listen(dal.adventureNews.evtSelectRoleUpdate, () => {
      if (dal.adventureNews.adventureSelectRoleList.length >= slots) this.leave();
    });
  }
}

const freeRoles = freeRolesOf(4, 0.92);

export default prefab(AdventureNewsRoleSelectWindow, f => (
  <Popup title="#eraBounty_title_roleSelect" width={616} height={820}>
    <Text text="#eraBounty_tips_allCampRole" size="small" tone="soft" align="center" />
    <Nested of={freeRoles} bind={f.freeRoles} grow={1} />
  </Popup>
));
