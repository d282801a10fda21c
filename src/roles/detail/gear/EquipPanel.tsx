import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Column, Nested, type Node, prefab } from '#engine';
import { ERoleOpenType } from '#enums';
import { GuideSpot } from '#ui/guide';
import { Alert } from '#ui/kit/alert';
import { ESoundType } from '#ui/kit/ESoundType';
import { RedDot, SmallButton, SmallPrimaryButton } from '#ui/kit/look';
import { playSound } from '#ui/kit/playSound';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import type { RoleInfo } from '../../records';
import { EQUIP_PLACES } from '../../rules/equipment';
import { type RoleInfoEquipSuitPanel, suitPanel } from '../../suits/RoleInfoEquipSuitPanel';
import { POWER_Y } from '../parts';
import { type DestinyCircle, destinyCircle } from './DestinyCircle';
import { equipItemOf, type RoleInfoEquipItem } from './RoleInfoEquipItem';
import { type RoleInfoSkyBookItem, skyBookItem } from './RoleInfoSkyBookItem';
import { type RoleInfoWeaponItem, weaponItem } from './RoleInfoWeaponItem';
import { type TalentSquare, talentSquare } from './TalentSquare';

/** All that a role wears and carries, on both sides of its figure. */
export class EquipPanel extends UIBasePanel {
  equips: RoleInfoEquipItem[] = [];
  suit!: RoleInfoEquipSuitPanel;
  skyBook!: RoleInfoSkyBookItem;
  weapon!: RoleInfoWeaponItem;
  grids!: DestinyCircle;
  talents!: TalentSquare;
  ownButtons!: Node;
  equipRedPoint!: RedPointComponent;
  private _role: RoleInfo | undefined;

  updateView(role: RoleInfo, openType: ERoleOpenType): void {
    this._role = role;
    const slots = [...this.equips, this.skyBook, this.weapon, this.grids, this.talents];
    for (const slot of slots) slot.updateView(role, openType);
    this.suit.updateView(role);
    this.ownButtons.active = openType === ERoleOpenType.SELF;
    this.equipRedPoint.updateTypeList([`roleEquip-oneKeyEquip-${role.instanceId}`]);
  }

  onClick_BtnOneKeyEquip(): void {
    if (!this._role) return;
    if (dal.roleEquip.OneKeyUpRoleEquip(this._role)) playSound(ESoundType.EQUIPCHANGE);
    else Alert.show(Locale('roleInfo.noBetterEquip'));
  }

  onClick_BtnOneKeyUnequip(): void {
    const roleId = this._role?.instanceId ?? 0;
    if (dal.roleEquip.getRoleAllEquip(roleId).length > 0) dal.roleEquip.UnequipRoleRequest(roleId);
    else Alert.show(Locale('euqip_tip14'));
  }
}

const SIDE_X = 250;
const COLUMN = { y: 34, width: 120, height: 490, align: 'center' } as const;

/** Stands in the middle of the stage. */
export const equipPanel = prefab(EquipPanel, f => (
  <Box width={0} height={0}>
    <Column {...COLUMN} x={-SIDE_X} gap={space.small}>
      {EQUIP_PLACES.map(place => (
        <Column name={`Place${place}`}>
          <Nested of={equipItemOf(place)} bind={f.equips.each} />
        </Column>
      ))}
      <Nested of={suitPanel} bind={f.suit} />
    </Column>
    <Column {...COLUMN} x={SIDE_X} gap={17}>
      <Nested of={skyBookItem} bind={f.skyBook} />
      <Nested of={weaponItem} bind={f.weapon} />
      <Nested of={talentSquare} bind={f.talents} />
      <Nested of={destinyCircle} bind={f.grids} />
    </Column>
    <Box bindNode={f.ownButtons} y={POWER_Y}>
      <SmallPrimaryButton
        name="BtnOneKeyEquip"
        text="#roleInfo.equipAll"
        x={-SIDE_X}
        add={<GuideSpot of="roleEquip" />}
      >
        <RedDot bind={f.equipRedPoint} />
      </SmallPrimaryButton>
      <SmallButton name="BtnOneKeyUnequip" text="#roleInfo.unequipAll" x={SIDE_X} />
    </Box>
  </Box>
));
