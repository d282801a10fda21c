import { piece } from '#art/pieces';
import { Locale } from '#core/text/Locale';
import { Box, Column, Nested, type Node, prefab, Sprite } from '#engine';
import type { Gauge, RoleInfo } from '#roles/records';
import { CARD_HEIGHT, CARD_WIDTH, type RoleItem, roleItem } from '#roles/views';
import { Alert } from '#ui/kit/alert';
import { ListViewItem } from '#ui/kit/list';
import { Progress } from '#ui/kit/look';
import type { ProgressBarComp } from '#ui/kit/widgets';
import { type Arrangement, hasFallen } from '../Arrangement';

/** Five cards fill a line. */
const SCALE = 0.8;
const WIDTH = CARD_WIDTH * SCALE;

export interface ListState {
  readonly arrangement: Arrangement;
  readonly isShowOutline: boolean;
  onPick(role: RoleInfo): void;
}

const percentOf = ({ current, max }: Gauge) => (max > 0 ? (100 * current) / max : 0);

/** A role that the battle offers. */
export class FormationListItem extends ListViewItem<RoleInfo, ListState> {
  card!: RoleItem;
  selectIcon!: Node;
  lockIcon!: Node;
  bars!: Node;
  hpBloods!: ProgressBarComp;
  angerBloods!: ProgressBarComp;
  private _role!: RoleInfo;
  private _state!: ListState;

  override OnInitItem(roles: readonly RoleInfo[], state: ListState): void {
    const { arrangement, isShowOutline } = state;
    const role = roles[this._index];
    this._role = role;
    this._state = state;
    const isPlaced = arrangement.isRoleSelect(role);
    const isLocked = arrangement.isRoleLock(role) || arrangement.isOtherRoleLock(role);
    this.card.updateView(role, { showHelpIcon: role.instanceId < 0 });
    this.card.showBlackBg(isPlaced || isLocked);
    this.selectIcon.active = isPlaced;
    this.lockIcon.active = isLocked && !isPlaced;
    this.showSeal(isShowOutline);
    this.showWounds(role);
  }

  override handleTouchEnd(): void {
    if (hasFallen(this._role)) Alert.show(Locale('role_hp_empty_tips'));
    else this._state.onPick(this._role);
  }

  /** Shows the seal of either the camp or the outline, as on the field. */
  private showSeal(isShowOutline: boolean): void {
    const { outlineIcon } = this.card;
    const { campIcon } = this.card.face;
    campIcon.node.active = !isShowOutline;
    outlineIcon.node.active = isShowOutline;
    outlineIcon.node.position = campIcon.node.position;
  }

  private showWounds(role: RoleInfo): void {
    const wounds = role.param?.roleBloodState;
    this.card.node.grayscale = hasFallen(role);
    this.bars.active = wounds !== undefined;
    if (!wounds) return;
    this.hpBloods.progress = percentOf(wounds.hp);
    this.angerBloods.progress = percentOf(wounds.anger);
  }
}

export const formationListItem = prefab(FormationListItem, f => (
  <Box width={WIDTH} height={CARD_HEIGHT * SCALE}>
    <Nested of={roleItem} bind={f.card} scale={SCALE} />
    <Sprite name="selectIcon" bindNode={f.selectIcon} path={piece.mark.check} y={8} width={60} height={60} />
    <Sprite name="lockIcon" bindNode={f.lockIcon} path={piece.mark.lock_gold} y={8} width={46} height={46} />
    <Column name="bars" bindNode={f.bars} centerX={0} bottom={-25}>
      <Progress bind={f.hpBloods} width={WIDTH - 4} height={14} color="cinnabar" />
      <Progress bind={f.angerBloods} width={WIDTH - 4} height={12} color="gold" />
    </Column>
  </Box>
));
