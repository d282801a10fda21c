import { Nested, prefab, Sprite } from '#engine';
import { EFunctionOpenId, EQualityType, ERoleOpenType, EWindowType } from '#enums';
import { MeskButton } from '#ui/kit/button';
import { isFunctionOpen } from '#ui/kit/nav/functions';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RoleInfo } from '../../records';
import { type RoleDestinyGridItem, roleDestinyGridItem } from '../../views';
import { art } from '../art';
import { Caption } from '../parts';
import { gridsOf } from './worn';

const PLACES = 6;
const RADIUS = 34;

/** A role's six destiny grids in small. */
export class DestinyCircle extends UIBasePanel {
  grids: RoleDestinyGridItem[] = [];
  private _shown: { readonly roleInfo: RoleInfo; readonly openType: ERoleOpenType } | undefined;

  updateView(roleInfo: RoleInfo, openType: ERoleOpenType): void {
    this._shown = { roleInfo, openType };
    const isOpen = openType === ERoleOpenType.OTHER || isFunctionOpen(EFunctionOpenId.DESTINY_GRID);
    this.node.active = isOpen && roleInfo.quality > EQualityType.FANTI;
    const worn = gridsOf(roleInfo);
    for (const [index, grid] of this.grids.entries())
      grid.updateView(index + 1, worn.get(index + 1), roleInfo, openType);
  }

  onClick_BtnGrids(): void {
    if (this._shown) WindowKit.instance.OpenWindow(EWindowType.DESTINY_GRID, this._shown);
  }
}

export const destinyCircle = prefab(DestinyCircle, f => (
  <Sprite name="BtnGrids" picture={art.plate()} width={112} height={126} add={<MeskButton />}>
    {Array.from({ length: PLACES }, (_, index) => {
      const turn = (2 * Math.PI * index) / PLACES;
      const place = { x: RADIUS * Math.sin(turn), y: 5 + RADIUS * Math.cos(turn) };
      return <Nested of={roleDestinyGridItem} bind={f.grids.each} scale={0.42} {...place} />;
    })}
    <Caption text="#roleInfo.grids" />
  </Sprite>
));
