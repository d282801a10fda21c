import { space } from '#art/theme';
import { Column, Component, type Label, type Node, prefab } from '#engine';
import { Text, Title } from '#ui/kit/look';
import { BeforeAndAfter, showAttributeRises } from '../breaks/RoleInfoBreakAttrItem';
import { getRoleMaxLevel } from '../levels';
import type { RoleInfo } from '../records';

/** Power, level cap and the basic attributes, before a rise and after it. */
export class RiseGains extends Component {
  oldPower!: Label;
  newPower!: Label;
  oldCap!: Label;
  newCap!: Label;
  attributes!: Node;

  updateView(role: RoleInfo, risen: RoleInfo, oneByOne = false): void {
    this.oldPower.text = String(role.power);
    this.newPower.text = String(risen.power);
    this.oldCap.text = String(getRoleMaxLevel(role.quality));
    this.newCap.text = String(getRoleMaxLevel(risen.quality));
    showAttributeRises(this.attributes, role, risen, oneByOne);
  }
}

export const riseGains = prefab(RiseGains, f => (
  <Column width={460} gap={space.tight}>
    <BeforeAndAfter name="Power" before={f.oldPower} after={f.newPower} height={54}>
      <Title text="#common.power" size="heading" tone="light" />
    </BeforeAndAfter>
    <BeforeAndAfter name="Cap" before={f.oldCap} after={f.newCap}>
      <Text text="#rise.levelMax" tone="light" wrap={false} />
    </BeforeAndAfter>
    <Column bindNode={f.attributes} gap={space.tight} />
  </Column>
));
