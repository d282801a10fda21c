import { PathConfig } from '#core/PathConfig';
import { Box, prefab, Sprite } from '#engine';
import { EWindowType } from '#enums';
import { getFormationAdditionMap } from '#roles/lineUps/campBonus';
import { MeskButton } from '#ui/kit/button';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';

const SIZE = 68;

/** The bonus that a side's camps give it. A tap lists all bonuses. */
export class CampBonusIcon extends UIBasePanel {
  icon!: Sprite;
  private _roleIds: readonly number[] = [];

  /** Takes the ids of role rows; one without a row does not count. */
  show(roleIds: readonly number[]): void {
    this._roleIds = roleIds;
    this.icon.path = getFormationAdditionMap(roleIds).iconPath;
  }

  onClick_BtnCampBonus(): void {
    const { additionMap } = getFormationAdditionMap(this._roleIds);
    WindowKit.instance.OpenWindow(EWindowType.FORMATION_ADDTION, additionMap);
  }
}

export const campBonusIcon = prefab(CampBonusIcon, f => (
  <Box width={SIZE} height={SIZE}>
    <Box name="BtnCampBonus" width={SIZE} height={SIZE} add={<MeskButton />}>
      <Sprite bind={f.icon} path={PathConfig.Img_Formation_Addtion.setValues(0, 0)} width={SIZE} height={SIZE} />
    </Box>
  </Box>
));
