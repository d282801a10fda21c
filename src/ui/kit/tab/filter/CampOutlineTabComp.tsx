import { PathConfig } from '#core/PathConfig';
import { Fill, Layout, type Node, type Props, prefab, ScrollView } from '#engine';
import type { ECampType, EOutlineType } from '#enums';
import type { TabCompOptions } from '../list/TabCompConfig';
import { TabListComp } from '../list/TabListComp';
import { CampOutlineFilter } from './CampOutlineFilter';
import { camps, FilterBar, outlines } from './FilterBar';
import { sealTab } from './sealTab';

/** Filters a role list by camp and outline: `<Nested of={campOutlineTab} bind={f.filter} />`. */
export class CampOutlineTabComp extends CampOutlineFilter {
  campTabListComp!: TabListComp;
  outlineTabListComp!: TabListComp;
  outlineLayer!: Node;

  protected get outlineRow(): Node {
    return this.outlineLayer;
  }

  getCampType(): ECampType {
    return Number(this.campTabListComp.selectedKey);
  }

  getOutlineType(): EOutlineType {
    return Number(this.outlineTabListComp.selectedKey);
  }

  selectCampType(type: ECampType): void {
    this.campTabListComp.selectedKey = String(type);
  }

  selectOutlineType(type: EOutlineType): void {
    this.outlineTabListComp.selectedKey = String(type);
  }

  /** Folds the outlines out, or back. */
  showOutlineTab(isOut: boolean): void {
    this.foldOut(isOut);
  }

  protected override onLoad(): void {
    super.onLoad();
    this.campTabListComp.onSelectChangeEvent(key => this.changeCamp(Number(key)));
    this.outlineTabListComp.onSelectChangeEvent(key => this.changeOutline(Number(key)));
  }
}

const seals = (path: string, types: readonly number[]): TabCompOptions[] =>
  types.map(type => {
    const icon = path.setValues(type);
    return { key: String(type), normalIconPath: icon, selectIconPath: icon };
  });

/** Seals that share the whole row: the further apart they stand, the surer a finger hits one. */
const SealTabs = (props: Props<TabListComp>) => (
  <TabListComp tabPre={sealTab} spreads={false} selectedKey="0" grow={1} {...props}>
    <ScrollView horizontal={true} vertical={false} left={0} right={0} top={0}>
      <Fill name="view">
        <Fill name="content" add={<Layout direction="row" justify="between" padding={[0, 16, 0, 0]} />} />
      </Fill>
    </ScrollView>
  </TabListComp>
);

export const campOutlineTab = prefab(CampOutlineTabComp, f => (
  <FilterBar
    closeTouch={f.closeTouch}
    btnShowOutline={f.btnShowOutline}
    outlineIcon={f.outlineIcon}
    outlineLayer={f.outlineLayer}
    camps={<SealTabs bind={f.campTabListComp} name="CampTabListComp" items={seals(PathConfig.Img_campIcon, camps)} />}
    outlines={
      <SealTabs
        bind={f.outlineTabListComp}
        name="OutlineTabListComp"
        items={seals(PathConfig.Img_outlineIcon, outlines)}
      />
    }
  />
));
