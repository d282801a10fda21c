import { space } from '#art/theme';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Nested, prefab, Row } from '#engine';
import { Divider, Popup, PrimaryButton } from '#ui/kit/look';
import type { WishActivityInfo } from '../../records';
import { type PickedRole, pickedRole } from '../PickedRole';
import { RoleGrid, type RoleList } from '../RoleGrid';
import { WishWindow } from '../WishWindow';

export interface ChooseRoleData {
  readonly info: WishActivityInfo;
  /** The role in view. */
  readonly default: number;
  /** Hears only of another one. */
  readonly callBack: (roleId: number) => void;
}

/** Whose packs the player wants to look at. */
export class WishListChooseRoleView extends WishWindow<ChooseRoleData> {
  picked!: PickedRole;
  roleList!: RoleList;
  /** A second tap takes the mark away, and leaves the role in view. */
  private _marked = 0;

  private get pending(): number {
    return this._marked || this.initData.default;
  }

  onClick_BtnSure(): void {
    if (this.pending !== this.initData.default) this.initData.callBack(this.pending);
    this.leave();
  }

  protected override initView(): void {
    this._marked = this.initData.default;
  }

  protected override showRecord(): void {
    const offer = dal.tploader.actChooseRoleTpl.getActTpl(this.initData.info.actId);
    const roleIds = offer ? elements(offer, 'gifts') : [];
    this.picked.show(this.pending);
    this.roleList.InitWithNum(roleIds.length, roleIds, { marked: this._marked, onPick: id => this.toggle(id) });
  }

  private toggle(roleId: number): void {
    this._marked = roleId === this._marked ? 0 : roleId;
    this.drawAnew();
  }
}

export default prefab(WishListChooseRoleView, f => (
  <Popup title="#wish.role.choose" gap={space.small}>
    <Nested of={pickedRole('#wish.role.hint')} bind={f.picked} />
    <Divider />
    <RoleGrid bind={f.roleList} />
    <Row justify="center">
      <PrimaryButton name="BtnSure" text="#wish.role.look" />
    </Row>
  </Popup>
));
