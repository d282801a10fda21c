import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { Box, Button, Column, Component, type Label, type Node, prefab, Row, Sprite } from '#engine';
import { Costs, type ItemCostList } from '#ui/items/costs';
import { Alert } from '#ui/kit/alert';
import { Tag, Text, Title } from '#ui/kit/look';
import { art, MAP_CARD } from '../art';
import { LAST_OPEN_MAP } from '../rules/exploring';

const STATE_COLOR = { current: 0x64c267, locked: 0xcfe2f8 };

const tell = (key: string) => Alert.show(Locale(key));
const tellUnlocked = () => tell('home.secret.error.tip.3');

/** A map's card in the list. */
export class SYDTSecretAreaMapItems extends Component {
  touch!: Button;
  mainSp!: Sprite;
  mapName!: Label;
  resourceInput!: Label;
  unlockState!: Label;
  lockView!: Node;
  spentTag!: Node;
  unlockConsume!: ItemCostList;
  private _map!: tpl.HomeSecretPlaceMapTpl;

  updateView(map: tpl.HomeSecretPlaceMapTpl): void {
    const { unlockMap, activityMap, spentMaps, currentMap } = dal.secretPlace.homeSecretPlaceInfo;
    const id = map.mapId();
    const isLocked = !unlockMap.has(id);
    const isCurrent = id === currentMap.mapId;
    this._map = map;
    this.node.name = String(id);
    this.touch.onClick = () => this.handleTouchEnd();
    this.mainSp.picture = art.card(id);
    this.mainSp.node.grayscale = isLocked && !activityMap.has(id);
    this.mapName.text = LocaleDesc(map.name());
    this.resourceInput.text = LocaleDesc(map.desc());
    this.lockView.active = this.unlockConsume.node.active = isLocked;
    this.unlockConsume.updateView(elements(map, 'cost'));
    this.spentTag.active = spentMaps.includes(id) && !isCurrent;
    this.unlockState.node.active = isLocked || isCurrent;
    this.unlockState.text = Locale(isLocked ? 'home.secret.area.text.19' : 'home.secret.area.text.18');
    this.unlockState.color = isLocked ? STATE_COLOR.locked : STATE_COLOR.current;
  }

  handleTouchEnd(): void {
    const place = dal.secretPlace;
    const id = this._map.mapId();
    if (id > LAST_OPEN_MAP) tell('home.secret.area.text.36');
    else if (id === place.currentSecretMapId) place.evtAreaChangeView.trigger('Map');
    else if (!place.homeSecretPlaceInfo.unlockMap.has(id)) this.unlock(id);
    else if (place.currentSecretMapId > 0) tell('home.secret.error.tip.4');
    else place.fetchSecretPlaceSelectMapRequest(id);
  }

  private unlock(id: number): void {
    const place = dal.secretPlace;
    if (!this.unlockConsume.checkCostEnough()) {
      tell('home.secret.error.tip.1');
    } else if (place.homeSecretPlaceInfo.activityMap.has(id)) {
      place.evtAreaUnlockMap.once(tellUnlocked, this);
      place.fetchSecretPlaceLockMapRequest(id);
    } else {
      tell('home.secret.error.tip.2');
    }
  }
}

export const mapItem = prefab(SYDTSecretAreaMapItems, f => (
  <Box {...MAP_CARD} add={<Button bind={f.touch} />}>
    <Sprite bind={f.mainSp} {...MAP_CARD} />
    <Column left={28} top={24} width={300} gap={space.small} align="start">
      <Row gap={space.small}>
        <Title bind={f.mapName} tone="light" />
        <Sprite bindNode={f.lockView} path={piece.mark.lock_gold} width={28} height={32} />
        <Text name="State" bind={f.unlockState} size="small" outlineColor={color.nightDeep} outlineWidth={5} />
        <Tag name="Spent" bindNode={f.spentTag} text="#secret.spent" />
      </Row>
      <Text bind={f.resourceInput} size="small" tone="white" width={290} />
    </Column>
    <Costs bind={f.unlockConsume} look="price" left={28} bottom={20} />
  </Box>
));
