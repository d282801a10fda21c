import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { Column, Nested, type Node, prefab, whole } from '#engine';
import type { EWindowType } from '#enums';
import { ListView } from '#ui/kit/list';
import { Tag } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { ActivityPanel } from '../../frame';
import type { PassActivityInfo } from '../../records';
import { featuredMilestone } from './levels';
import { PassportHead, type PassportItem, type PassportTerms, passportItem } from './PassportItem';

/** All levels, and below them the next milestone. */
export class PassportPanel extends ActivityPanel<PassActivityInfo> {
  claimWindow!: EWindowType;
  listView!: ListView<tpl.GuiGuFreelyPassPort, PassportTerms>;
  featuredNode!: Node;
  featured!: PassportItem;
  private _isFresh = true;

  protected override onEnable(): void {
    super.onEnable();
    this._isFresh = true;
  }

  protected override show(record: PassActivityInfo): void {
    const { levels, treasure } = record;
    const onTap = () => void WindowKit.instance.OpenWindow<EWindowType>(this.claimWindow, record);
    this.listView.InitWithNum(levels.length, levels, { record, onTap: record.hasPassportAward ? onTap : undefined });
    if (this._isFresh) this.listView.selectItemToScrollTop(Math.max(treasure.bzlv - 1, 0));
    this._isFresh = false;

    const milestone = featuredMilestone(record);
    this.featuredNode.active = milestone !== undefined;
    if (milestone) this.featured.show(milestone, { record, onTap });
  }
}

export const passportPanel = (claimWindow: EWindowType) =>
  prefab(
    PassportPanel,
    f => (
      <Column {...whole} gap={space.tight}>
        <PassportHead />
        <ListView
          name="Levels"
          bind={f.listView}
          m_CellGameObject={passportItem}
          m_Spacing={2}
          m_WholeLines={true}
          grow={1}
        />
        <Column name="Milestone" bindNode={f.featuredNode}>
          <Nested of={passportItem} bind={f.featured} />
          <Tag text="#passport.milestone" left={104} top={-4} />
        </Column>
      </Column>
    ),
    { claimWindow },
  );
