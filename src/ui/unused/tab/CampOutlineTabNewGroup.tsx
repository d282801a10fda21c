import { piece, selected } from '#art/pieces';
import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { type Node, prefab, Row, Sprite, whole } from '#engine';
import type { ECampType, EOutlineType } from '#enums';
import { CampOutlineFilter } from '#ui/kit/tab/filter/CampOutlineFilter';
import { camps, FilterBar, outlines } from '#ui/kit/tab/filter/FilterBar';
import { Tab } from './Tab';
import { TabGroup } from './TabGroup';

/** A filter by camp and outline, made of two tab groups. For a screen that knows the selection before it makes them. */
export class CampOutlineTabNewGroup extends CampOutlineFilter {
  campTabGroup!: TabGroup;
  outlineTabGroup!: TabGroup;
  private _showOutline = true;

  protected get outlineRow(): Node {
    return this.outlineTabGroup.node;
  }

  get campType(): ECampType {
    return this._campIndex;
  }

  get outlineType(): EOutlineType {
    return this._outlineIndex;
  }

  /** Whether the player can filter by outline at all. */
  get showOutline(): boolean {
    return this._showOutline;
  }
  set showOutline(value: boolean) {
    this._showOutline = value;
    this.closeTouch.active = value;
    this.btnShowOutline.parent!.active = value;
  }

  /** What is selected at first. Call it before the filter is added to the scene. */
  init(camp: ECampType, outline: EOutlineType): void {
    this._campIndex = camp;
    this.setOutline(outline);
    this.campTabGroup.initTab(camp);
    this.outlineTabGroup.initTab(outline);
  }

  /** Without `notify` nobody is told of the change. */
  selectCampTab(camp: ECampType, notify = true): void {
    this.campTabGroup.onTabIndexSelected(camp, notify);
    this._campIndex = this.campTabGroup.selectedTab?.index ?? this._campIndex;
  }

  selectOutlineTab(outline: EOutlineType, notify = true): void {
    this.outlineTabGroup.onTabIndexSelected(outline, notify);
    this.setOutline(this.outlineTabGroup.selectedTab?.index ?? this._outlineIndex);
  }

  protected override onLoad(): void {
    super.onLoad();
    this.campTabGroup.onSelected = camp => this.changeCamp(camp);
    this.outlineTabGroup.onSelected = outline => this.changeOutline(outline);
  }
}

const grounds = { tabIdleSf: piece.tab.pill, tabSelectedSf: selected(piece.tab.pill) };

/** A tab for each number up to the last one shown, so that its place is its type. */
const seals = (path: string, shown: readonly number[]) =>
  Array.from({ length: Math.max(...shown) + 1 }, (_, type) => (
    <Tab width={48} height={48} active={shown.includes(type)}>
      <Sprite path={piece.tab.pill} {...whole} />
      <I18nSprite pathKey={path.setValues(type)} width={36} height={36} />
    </Tab>
  ));

export const campOutlineTabNewGroup = prefab(CampOutlineTabNewGroup, f => (
  <FilterBar
    closeTouch={f.closeTouch}
    btnShowOutline={f.btnShowOutline}
    outlineIcon={f.outlineIcon}
    camps={
      <Row gap={4} add={<TabGroup bind={f.campTabGroup} {...grounds} />}>
        {seals(PathConfig.Img_campIcon, camps)}
      </Row>
    }
    onOutlineLayer={<TabGroup bind={f.outlineTabGroup} {...grounds} />}
    outlines={<Row gap={4}>{seals(PathConfig.Img_outlineIcon, outlines)}</Row>}
  />
));
