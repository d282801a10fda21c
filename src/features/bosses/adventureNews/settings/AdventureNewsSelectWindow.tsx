import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Grid, type Label, type Node, prefab } from '#engine';
import { Popup } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { ALL_STARS, ESettingType, MOST_STARS, SETTINGS } from '../rules';
import { AdventureNewsSelectItem, selectItem } from './AdventureNewsSelectItem';
import { REFRESH_MODE } from './modes';

/** Edits one of the two settings, and saves it when it is closed. */
export class AdventureNewsSelectWindow extends UIBaseWindow<{ typeStr: string }> {
  title!: Label;
  rows!: Node;

  private get isRefresh(): boolean {
    return this.initData.typeStr === REFRESH_MODE;
  }

  protected override onLoad(): void {
    super.onLoad();
    this.title.text = Locale(this.isRefresh ? 'eraBounty_title_selectRefresh' : 'eraBounty_title_selectSet');
    UpdateLayoutItemList(this.rows, selectItem, SETTINGS, (node, quality) => {
      node.name = `Quality${quality}`;
      node.getComponent(AdventureNewsSelectItem)!.init(this.initData.typeStr, quality);
    });
  }

  override onClose(): void {
    const { adventureNews: model } = dal;
    // 0 after a lost connection, which has also emptied the choice: there is nothing to save.
    if (model.adventureQuality === 0) return;
    const quality = model.adventureQuality === MOST_STARS ? ALL_STARS : model.adventureQuality;
    if (!this.isRefresh) model.AdventureNewsSetRequest(ESettingType.ONE_KEY, model.adventureOneKeySetList);
    else if (quality !== model.adventureNewsInfo?.flushQuality)
      model.AdventureNewsSetRequest(ESettingType.REFRESH, [quality]);
  }
}

export default prefab(AdventureNewsSelectWindow, f => (
  <Popup bindTitle={f.title} width={616}>
    <Grid bindNode={f.rows} columns={3} gap={space.tight} />
  </Popup>
));
