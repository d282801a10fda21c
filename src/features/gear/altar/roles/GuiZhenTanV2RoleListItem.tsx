import { ItemIconSelectType } from '#config/values';
import { Locale } from '#core/text/Locale';
import { Box, prefab } from '#engine';
import type { RoleInfo } from '#roles/records';
import { Icon, type ItemIcon } from '#ui/items/icon';
import { ChoiceItem } from '#ui/kit/list';
import type { Choice } from '../AltarPanel';

export const noReason = (_instanceId: number): string | undefined => undefined;

/** A role to choose, at the altar or for the preaching platform. */
export class GuiZhenTanV2RoleListItem extends ChoiceItem<RoleInfo, Choice> {
  itemicon!: ItemIcon;
  /** Gives the key of what is written over a role that cannot be chosen. */
  whyNot = noReason;

  override OnInitItem(roles: readonly RoleInfo[], choice: Choice): void {
    const role = roles[this._index];
    const reason = this.whyNot(role.instanceId);
    const roleOptions = {
      genius: role.genius,
      isArea: role.info.area === 1,
      selectType: choice.includes(role.instanceId) ? ItemIconSelectType.MAIN : ItemIconSelectType.NONE,
      tipsStr: reason ? Locale(reason) : '',
    };
    this.itemicon.updateView(role.getItemIconParamsInfo({ roleOptions }));
  }
}

export const roleCell = (whyNot = noReason) =>
  prefab(
    GuiZhenTanV2RoleListItem,
    f => (
      <Box width={108} height={108}>
        <Icon bind={f.itemicon} scale={0.9} />
      </Box>
    ),
    { whyNot },
  );
