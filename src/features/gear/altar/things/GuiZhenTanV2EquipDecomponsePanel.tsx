import { piece as picture } from '#art/pieces';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { type RewardItem, sumRewards } from '#core/text/rewards';
import { type Node, prefab, Sprite } from '#engine';
import { KnownItem } from '#enums';
import type { RoleEquipInfo } from '#roles/records';
import { EquipDecomponseTipsNew } from '#ui/items/tips/equip/EquipDecomponseTipsNew';
import { quickChoices } from '#ui/items/tips/equip/quickChoice';
import { Alert } from '#ui/kit/alert';
import { ListView } from '#ui/kit/list';
import { SecondaryButton } from '#ui/kit/look';
import { pieceIcon } from '../../equip/views/pieces';
import { AltarPanel, AltarTab, type Choice, entryGrid, toggled } from '../AltarPanel';
import { pieceReturns } from '../rules';
import { ThingCell, ThingLayout } from './ThingCell';

const isFree = (piece: RoleEquipInfo) => piece.roleId === 0 && !piece.lock;

export class GuiZhenTanV2DecomponseItem extends ThingCell<RoleEquipInfo> {
  lock!: Node;

  override OnInitItem(pieces: readonly RoleEquipInfo[], choice: Choice): void {
    const piece = pieces[this._index];
    const decompnsing = choice.includes(piece.instanceId);
    this.itemIcon.updateView(pieceIcon(piece, { showHead: piece.roleId !== 0, decompnsing }));
    this.lock.active = piece.lock;
    this.showWorth(
      sumRewards(pieceReturns(dal.tploader, piece)).find(({ itemId }) => itemId === KnownItem.REFINED_IRON),
    );
  }
}

const pieceCell = prefab(GuiZhenTanV2DecomponseItem, f => (
  <ThingLayout f={f}>
    <Sprite name="Lock" bindNode={f.lock} path={picture.mark.lock_gold} width={32} height={32} left={0} bottom={0} />
  </ThingLayout>
));

/** Takes equipment apart. */
export class GuiZhenTanV2EquipDecomponsePanel extends AltarPanel<RoleEquipInfo> {
  protected readonly titles = ['altar.chooseEquip', 'altar.decomposeGains'] as const;

  onClick_BtnConfirm(): void {
    dal.roleEquip.RoleEquipDecompose(this.choice.map(instanceId => ({ instanceId, num: 1 })));
    this.choose([]);
  }

  onClick_QuickChooseBtn(): void {
    const qualities = quickChoices().flatMap(({ id, bool }) => (bool ? [id] : []));
    const pieces = this.listed.filter(piece => isFree(piece) && qualities.includes(piece.quality));
    this.choose(pieces.map(piece => piece.instanceId));
    if (pieces.length === 0) Alert.show(Locale('altar.noneFits'));
  }

  onClick_quicksetBtn(): void {
    EquipDecomponseTipsNew.openEquipQuickTips();
  }

  /** In the order of the bag; what is worn comes last. */
  protected list(): RoleEquipInfo[] {
    const pieces = dal.goods.equipInBagByAll().flatMap(item => dal.goods.equipInBagByInstanceId(item.instanceId) ?? []);
    return pieces.sort((a, b) => Math.sign(a.roleId) - Math.sign(b.roleId));
  }

  protected choosable(instanceId: number): RoleEquipInfo | undefined {
    const piece = dal.roleEquip.getRoleEquipInfo(instanceId);
    return piece && isFree(piece) ? piece : undefined;
  }

  protected onTap(piece: RoleEquipInfo): void {
    if (isFree(piece)) this.choose(toggled(this.choice, piece.instanceId));
    else Alert.show(Locale(piece.lock ? 'guizhentan.equip.v2.1' : 'guizhentan.equip.v2.2'));
  }

  protected returnsOf(pieces: readonly RoleEquipInfo[]): RewardItem[] {
    return sumRewards(pieces.flatMap(piece => pieceReturns(dal.tploader, piece)));
  }
}

export const equipmentPanel = prefab(GuiZhenTanV2EquipDecomponsePanel, f => (
  <AltarTab
    f={f}
    hint="#altar.hint.equip"
    action="#altar.decompose"
    foot={[
      <SecondaryButton name="quicksetBtn" text="#altar.quickSet" width={156} />,
      <SecondaryButton name="QuickChooseBtn" text="#altar.quickChoose" />,
    ]}
  >
    <ListView bind={f.listView} m_CellGameObject={pieceCell} {...entryGrid('#altar.noEquip')} />
  </AltarTab>
));
