import { type Node, prefab } from '#engine';
import { ListView } from '#ui/kit/list';
import { Dressed, EmptyState, Popup } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { commonRecordItem } from './CommonRecordItem';
import { type FightRecord, type RecordQuery, type RecordSource, recordSources } from './sources';

/** The recorded fights of a boss, a layer, the exorcism or a seat. */
export class CommonRecordWindow extends UIBaseWindow<RecordQuery> {
  listView!: ListView<FightRecord, RecordQuery>;
  emptyTip!: Node;
  rows!: Dressed;

  static open(query: RecordQuery): void {
    WindowKit.instance.PushView(commonRecordPre, query);
  }

  showRecords(records: readonly FightRecord[]): void {
    this.emptyTip.active = records.length === 0;
    this.listView.InitWithNum(records.length, records, this.initData);
  }

  protected override onLoad(): void {
    super.onLoad();
    const { typeStr, id = 0, dress } = this.initData;
    this.rows.dress = dress;
    const source: RecordSource = recordSources[typeStr];
    this.listen(source.answered(), () => this.showRecords(source.records(id)));
    source.ask(id);
  }
}

export const commonRecordPre = prefab(CommonRecordWindow, f => (
  <Popup add={<Dressed bind={f.rows} />} title="#record.title" width={616}>
    <ListView
      name="records"
      bind={f.listView}
      m_CellGameObject={commonRecordItem}
      m_Spacing={8}
      m_ShrinksTo={260}
      height={706}
    />
    <EmptyState
      bindNode={f.emptyTip}
      text="#record.empty"
      still="scroll"
      active={false}
      floating={true}
      centerX={0}
      centerY={0}
    />
  </Popup>
));
