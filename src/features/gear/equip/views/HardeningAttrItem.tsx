import { piece as picture } from '#art/pieces';
import { color, radius, space } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleFormat } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Box, Component, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import type { RoleEquipInfo } from '#roles/records';
import { entryOf } from '#ui/items/tips/equip/hardeningLines';
import { playOnce } from '#ui/kit/effect';
import { Tag, Text } from '#ui/kit/look';
import { ForgeEffect } from '../art/effects';

const LOCKED = 0x8a8478;
/** By the grade of an entry. */
const SHINES = ['blue', 'purple', 'yellow', 'yellow', 'red', 'pink'];

/** One slot for an entry: what it holds, or the level that opens it. */
export class HardeningAttrItem extends Component {
  scoreSp!: Sprite;
  nameLabel!: Label;
  valueLabel!: Label;
  maxNode!: Node;
  showSpine!: Node;
  isOnPaper = true;

  showEntry(entryId: number, piece: RoleEquipInfo, withEffect: boolean): void {
    const { name, value, quality, color: light } = entryOf(entryId, piece);
    this.scoreSp.path = PathConfig.Img_RoleEquip_HardeningAttrScore.setValues(quality);
    this.maxNode.active = piece.getMaxRandomEntryIds().includes(entryId);
    this.write(name, value, this.isOnPaper ? piece.getIntensifyScoreColorDark(quality) : light);
    if (withEffect) playOnce(this.showSpine, ForgeEffect.ENTRY, SHINES[Math.min(quality, SHINES.length) - 1]);
  }

  showLock(level: number): void {
    this.scoreSp.path = picture.mark.lock;
    this.maxNode.active = false;
    this.write(Locale('equip_info3'), LocaleFormat('equip_info4', level), LOCKED);
  }

  private write(name: string, value: string, tint: number): void {
    this.nameLabel.text = name;
    this.valueLabel.text = value;
    this.nameLabel.color = this.valueLabel.color = tint;
  }
}

const entryItem = (width: number, fill: number, isOnPaper: boolean) =>
  prefab(
    HardeningAttrItem,
    f => (
      <Row
        width={width}
        height={40}
        gap={space.tight}
        padding={[0, 10, 0, space.tight]}
        add={<Shapes shapes={[{ kind: 'box', radius: radius.medium, fill, fillOpacity: 0.45 }]} />}
      >
        <Sprite bind={f.scoreSp} width={28} height={28} />
        <Text bind={f.nameLabel} size="small" grow={1} wrap={false} overflow="shrink" />
        <Tag bindNode={f.maxNode} text="#equip.best" active={false} />
        <Text bind={f.valueLabel} size="small" bold={true} wrap={false} />
        <Box bindNode={f.showSpine} centerX={0} centerY={0} active={false} />
      </Row>
    ),
    { isOnPaper },
  );

const looks = {
  /** For two side by side: in a popup, and in a full window. */
  narrow: entryItem(236, color.paperDeep, true),
  paper: entryItem(282, color.paperDeep, true),
  silk: entryItem(240, color.nightDeep, false),
};

export interface EntriesShown {
  readonly look?: keyof typeof looks;
  /** In place of the piece's own. */
  readonly entryIds?: readonly number[];
  readonly withEffect?: boolean;
}

/** Gives a column or grid one row for each slot of a piece. */
export function showEntries(
  container: Node,
  piece: RoleEquipInfo,
  { look = 'paper', entryIds = piece.entryIds, withEffect = false }: EntriesShown = {},
): void {
  UpdateLayoutItemList(container, looks[look], piece.getEquipIntensifyAttrDefalut(), (node, level, slot) => {
    const row = node.getComponent(HardeningAttrItem)!;
    if (slot < entryIds.length) row.showEntry(entryIds[slot], piece, withEffect);
    else row.showLock(level);
  });
}
