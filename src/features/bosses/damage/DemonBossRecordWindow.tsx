import { color, textSize } from '#art/theme';
import { type Node, prefab, RichText } from '#engine';
import type { EFightType } from '#enums';
import { ListView } from '#ui/kit/list';
import { EmptyState, Popup } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type DamageRecord, damageRecordItem } from './DemonBossRecordItem';

interface DamageRecords {
  /** A rich text. */
  readonly title: string;
  readonly listData: readonly DamageRecord[];
  readonly fightType: EFightType;
}

/** The player's fights against any boss that is fought for damage. */
export class DemonBossRecordWindow extends UIBaseWindow<DamageRecords> {
  richTitle!: RichText;
  listView!: ListView<DamageRecord, EFightType>;
  emptyTip!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const { title, listData, fightType } = this.initData;
    this.richTitle.text = title;
    this.listView.InitWithNum(listData.length, listData, fightType);
    this.emptyTip.active = listData.length === 0;
  }
}

export default prefab(DemonBossRecordWindow, f => (
  <Popup title="#demonBoss.recordsTitle" width={616}>
    <RichText bind={f.richTitle} fontSize={textSize.small} color={color.inkSoft} align="center" />
    <ListView
      name="Records"
      bind={f.listView}
      m_CellGameObject={damageRecordItem}
      m_Spacing={8}
      m_ShrinksTo={230}
      height={490}
    />
    <EmptyState
      bindNode={f.emptyTip}
      text="#demonBoss.noRecord"
      still="scroll"
      floating={true}
      centerX={0}
      centerY={0}
    />
  </Popup>
));
