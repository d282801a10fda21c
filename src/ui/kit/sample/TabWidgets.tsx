import { Component, engine, Nested, prefab, Row } from '#engine';
import { type CampOutlineTabComp, campOutlineTab, TabListComp, type ToggelComp, toggelComp } from '../tab';
import { SamplePage } from './SamplePage';

const tabs = ['全部', '上山', '下山'].map((text, key) => ({ key: String(key), text }));

/** The smaller relatives of the tab list, each in both of its states. */
export class TabWidgets extends Component {
  outlineFilter!: CampOutlineTabComp;
  toggles: ToggelComp[] = [];

  protected override start(): void {
    this.after(0, () => this.outlineFilter.showOutlineTab(true));
    for (const [i, toggle] of this.toggles.entries()) toggle.setState(engine.translate('跳过战斗'), i === 0);
  }
}

export const tabWidgets = prefab(TabWidgets, f => (
  <SamplePage>
    <Nested of={campOutlineTab} />
    <Nested of={campOutlineTab} bind={f.outlineFilter} />
    <Row gap={40} justify="center" height={60}>
      <Nested of={toggelComp} bind={f.toggles.each} />
      <Nested of={toggelComp} bind={f.toggles.each} />
    </Row>
    <TabListComp selectedKey="0" items={tabs} isReverse={true} />
    <TabListComp selectedKey="1" items={tabs} isVertical={true} height={200} />
  </SamplePage>
));
