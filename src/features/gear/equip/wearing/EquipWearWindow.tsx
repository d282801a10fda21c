import { space } from '#art/theme';
import { Nested, prefab } from '#engine';
import { Popup } from '#ui/kit/look';
import { candidates, EquipChoiceWindow } from './EquipChoiceWindow';
import { equipInfoItem } from './EquipInfoItem';

/** For an empty place. */
export class EquipWearWindow extends EquipChoiceWindow {}

export default prefab(EquipWearWindow, f => (
  <Popup title="#equip.wearTitle" width={616} gap={space.small}>
    <Nested of={equipInfoItem} name="Chosen" bind={f.chosenCard} width={360} />
    {candidates(f, '#equip.wear')}
  </Popup>
));
