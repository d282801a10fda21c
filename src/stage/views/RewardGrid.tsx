import { space } from '#art/theme';
import { Box, type Element, prefab, type Ref } from '#engine';
import { ICON_SIZE, Icon, type ItemIcon, iconOf, type Thing } from '#ui/items/icon';
import { ListView, ListViewItem } from '#ui/kit/list';

const SCALE = 0.7;
const SIDE = Math.ceil(ICON_SIZE * SCALE);
const COLUMNS = 5;

class RewardCell extends ListViewItem<Thing> {
  icon!: ItemIcon;

  override OnInitItem(things: readonly Thing[]): void {
    this.icon.updateView(iconOf(things[this._index], { canTouch: true }));
  }
}

const rewardCell = prefab(RewardCell, f => (
  <Box width={SIDE} height={SIDE}>
    <Icon bind={f.icon} scale={SCALE} />
  </Box>
));

interface RewardGridProps {
  bind: Ref<ListView<Thing>>;
  lines: number;
  empty?: Element;
}

/** What the road has brought, or may bring. It shows so many lines and scrolls to the others. */
export const RewardGrid = ({ bind, lines, empty }: RewardGridProps) => (
  <ListView
    name="Things"
    bind={bind}
    m_CellGameObject={rewardCell}
    m_Row={COLUMNS}
    m_Spacing={space.tight}
    m_SpacingBetween={space.small}
    m_ShrinksTo={SIDE}
    m_Empty={empty}
    height={lines * (SIDE + space.tight) - space.tight}
  />
);
