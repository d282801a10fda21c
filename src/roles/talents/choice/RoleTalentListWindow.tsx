import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Column, Fill, type Label, Nested, type Node, prefab } from '#engine';
import { Alert, ConfirmWindow } from '#ui/kit/alert';
import { ListView } from '#ui/kit/list';
import { Popup, PrimaryButton, Text } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { roleTalentListItem, type TalentHost } from '../RoleTalentListItem';
import { ShownTalents, type TalentOwner } from '../ShownTalents';
import { slotTitle } from '../slotTitle';
import { type TalentText, talentText } from '../TalentText';

interface TalentListData extends TalentOwner {
  readonly selectPos: number;
  /** Only shows them. */
  readonly isPreview?: boolean;
}

/** The talents that a slot can hold, one of which the player activates. */
export class RoleTalentListWindow extends UIBaseWindow<TalentListData> implements TalentHost {
  titleLabel!: Label;
  listView!: ListView<number, TalentHost>;
  foot!: Node;
  text!: TalentText;
  private _selectTalentId = 0;

  get talents(): ShownTalents {
    return new ShownTalents(this.initData);
  }

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.role.talents.evtRoleTalentUpdate, () => this.leave());
    const { selectPos, isPreview = false } = this.initData;
    const ids = dal.tploader.talent.getListByPos(selectPos).map(row => row.id());
    this.titleLabel.text = slotTitle(selectPos);
    this.foot.active = this.talents.isOwn && !isPreview;
    this.listView.InitCallBackParam({ target: this, OnItemClick: (_node, index) => this.select(ids[index]) });
    this.listView.InitWithNum(ids.length, ids, this);
  }

  /** Whether the slot is still empty. It may be full already, if the answer was lost with the connection. */
  protected override isStillThere(): boolean {
    return !this.foot.active || this.talents.idAt(this.initData.selectPos) === 0;
  }

  checkListSelect(id: number): boolean {
    return id === this._selectTalentId;
  }

  talentInfo(): void {
    this.text.show(this._selectTalentId);
  }

  onClick_BtnActive(): void {
    const refusal = this.whyNot();
    if (refusal) {
      Alert.show(Locale(refusal));
      return;
    }
    ConfirmWindow.open({
      content: Locale('role.talent.list.tips'),
      onOK: () => dal.role.talents.RoleTalentActiveRequest(this.talents.role.instanceId, this._selectTalentId),
    });
  }

  private select(id: number): void {
    this._selectTalentId = id;
    this.listView.UpdateList();
  }

  /** The key of the text that says why the selected talent cannot be activated. */
  private whyNot(): string | undefined {
    const { talents } = this;
    const { selectPos } = this.initData;
    if (this._selectTalentId === 0) return 'role_talent_2';
    if (talents.checkIsLock(selectPos)) return 'role_talent_4';
    if (selectPos > 1 && talents.idAt(selectPos - 1) === 0) return 'role_talent_9';
    return talents.checkTalentIsActive(this._selectTalentId) ? 'role_talent_3' : undefined;
  }
}

export default prefab(RoleTalentListWindow, f => (
  <Fill>
    <Popup bindTitle={f.titleLabel} width={600} gap={space.small}>
      <ListView name="Talents" bind={f.listView} m_CellGameObject={roleTalentListItem} m_Spacing={4} height={512} />
      <Column bindNode={f.foot} gap={space.small}>
        <Text text="#talent.rule" size="small" tone="soft" align="center" />
        <PrimaryButton name="BtnActive" text="#talent.activate" />
      </Column>
    </Popup>
    <Nested of={talentText} bind={f.text} active={false} />
  </Fill>
));
