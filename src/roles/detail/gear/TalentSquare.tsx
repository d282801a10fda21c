import { dal } from '#core/dal';
import { Nested, prefab, Sprite } from '#engine';
import { ERoleOpenType, EWindowType } from '#enums';
import { MeskButton } from '#ui/kit/button';
import { RedDot } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { WindowKit } from '#ui/kit/WindowKit';
import type { RoleInfo } from '../../records';
import { getTalentIsShow, openSlots } from '../../rules/talents';
import { type RoleTalent, roleTalent } from '../../views';
import { art } from '../art';
import { Caption } from '../parts';
import { talentsOf } from './worn';

/** A role's four talents in small; a slot that it has not opened is locked. */
export class TalentSquare extends UIBasePanel {
  talents: RoleTalent[] = [];
  redPoint!: RedPointComponent;
  private _shown: { readonly roleInfo: RoleInfo; readonly openType: ERoleOpenType } | undefined;

  updateView(roleInfo: RoleInfo, openType: ERoleOpenType): void {
    this._shown = { roleInfo, openType };
    this.node.active = getTalentIsShow(roleInfo.genius);
    const ids = talentsOf(roleInfo);
    const open = openSlots(dal.tploader, roleInfo.genius, roleInfo.quality);
    for (const [index, talent] of this.talents.entries()) {
      talent.updateView({ talentId: ids[index] ?? 0, opts: { isOpen: open.includes(index + 1) } });
    }
    this.redPoint.updateTypeList(openType === ERoleOpenType.SELF ? [`roleTalent-${roleInfo.instanceId}`] : []);
  }

  onClick_BtnTalent(): void {
    if (this._shown) WindowKit.instance.OpenWindow(EWindowType.ROLE_TALENT_MAIN, this._shown);
  }
}

export const talentSquare = prefab(TalentSquare, f => (
  <Sprite name="BtnTalent" picture={art.plate()} width={112} height={120} add={<MeskButton />}>
    {[29, -19].map(y => [-24, 24].map(x => <Nested of={roleTalent} bind={f.talents.each} x={x} y={y} scale={0.54} />))}
    <Caption text="#roleInfo.talents" />
    <RedDot bind={f.redPoint} />
  </Sprite>
));
