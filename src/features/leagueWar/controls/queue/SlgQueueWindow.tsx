import { space } from '#art/theme';
import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { Box, type Label, type Node, prefab, Sprite } from '#engine';
import { Popup, Text } from '#ui/kit/look';
import { TabListComp, tabOfWidth } from '#ui/kit/tab';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { hudArt } from '../../hud/art';
import { POPUP_WIDTH, ROW_WIDTH } from '../../hud/look';
import type { SlgBuildingData } from '../../match/SlgBuildingData';
import { showBuilding } from '../BuildingCard';
import { attackPanel, battlePanel, defencePanel } from './panels';
import { EQueue, slgSpeedQueueDatas } from './queues';

const TOP_HEIGHT = 124;

export interface SlgQueueData {
  /** The page to begin with. */
  readonly type: EQueue;
  readonly data: SlgBuildingData;
}

/** Who attacks and defends a building, and the fights between them. */
export class SlgQueueWindow extends UIBaseWindow<SlgQueueData> {
  title!: Label;
  topBackground!: Sprite;
  building!: Sprite;
  description!: Label;
  tabs!: TabListComp;
  content!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const { type, data } = this.initData;
    const rules = dal.tploader.leagueHegeStageTpl.getTpl();
    this.title.text = data.buildingName;
    showBuilding(this.building, data, TOP_HEIGHT + 16);
    this.description.text = LocaleFormat('slg.battle.cost', rules.attackPlayerEnergy(), rules.attackNpcEnergy());
    this.tabs.setContentLayer(this.content);
    this.tabs.setSelectedKey(String(type));
    this.tabs.onSelectChangeEvent((key, panel) => {
      const { mood } = slgSpeedQueueDatas.find(queue => String(queue.type) === key)!;
      this.topBackground.picture = hudArt.landscape(mood, ROW_WIDTH, TOP_HEIGHT);
      panel?.updateView();
    });
  }
}

const pages = { [EQueue.ATTACK]: attackPanel, [EQueue.BATTLE]: battlePanel, [EQueue.DEFENCE]: defencePanel };

const tabs = slgSpeedQueueDatas.map(({ type, title }) => ({
  key: String(type),
  text: `#${title}`,
  contentPrefab: pages[type],
}));

export default prefab(SlgQueueWindow, f => (
  <Popup bindTitle={f.title} width={POPUP_WIDTH} height={780} gap={space.small}>
    <Sprite bind={f.topBackground} width={ROW_WIDTH} height={TOP_HEIGHT}>
      <Sprite bind={f.building} x={160} y={6} />
      <Text bind={f.description} size="small" tone="white" left={24} width={300} centerY={0} />
    </Sprite>
    <TabListComp name="Tabs" bind={f.tabs} isShowContent={true} tabPre={tabOfWidth(166)} items={tabs} height={60} />
    <Box bindNode={f.content} grow={1} />
  </Popup>
));
