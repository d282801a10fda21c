import { color, textSize } from '#art/theme';
import { prefab, RichText } from '#engine';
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

  protected override onLoad(): void {
    super.onLoad();
    const { title, listData, fightType } = this.initData;
    this.richTitle.text = title;
    this.listView.InitWithNum(listData.length, listData, fightType);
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
      m_Empty={<EmptyState text="#demonBoss.noRecord" still="scroll" />}
      height={490}
    />
  </Popup>
));
