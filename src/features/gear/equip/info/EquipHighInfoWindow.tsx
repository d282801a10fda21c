import { color } from '#art/theme';
import { Locale } from '#core/text/Locale';
import { type Label, prefab } from '#engine';
import { Rays } from '#roles/breaks/Rays';
import type { RoleEquipInfo } from '#roles/records';
import { Section } from '#ui/items/tips/equip/EquipTips';
import { Text } from '#ui/kit/look';
import { campText, inOneLine, resonanceText } from '../views/pieces';
import { EquipInfoWindow, InfoSheet } from './EquipInfoWindow';

/** Tells of resonance and camp as well. */
export class EquipHighInfoWindow extends EquipInfoWindow {
  resonanceLabel!: Label;
  campLabel!: Label;

  protected override updateView(piece: RoleEquipInfo): void {
    super.updateView(piece);
    const { resonateId, camp, quality } = piece;
    this.resonanceLabel.text = resonateId ? inOneLine(resonanceText(resonateId)) : Locale('equip_info3');
    this.campLabel.text = camp ? inOneLine(campText(camp, quality)) : Locale('equip_info3');
  }
}

export default prefab(EquipHighInfoWindow, f => (
  <InfoSheet f={f} halo={<Rays scale={0.32} />}>
    <Section text="#equip.resonance" />
    <Text name="Resonance" bind={f.resonanceLabel} size="small" color={color.jadeBright} />
    <Section text="#equip.camp" />
    <Text name="Camp" bind={f.campLabel} size="small" color={color.jadeBright} />
  </InfoSheet>
));
