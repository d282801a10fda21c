import { piece } from '#art/pieces';
import { Column, type Label, type Node, prefab, Sprite } from '#engine';
import { outlined, Tag, Text, Title } from '#ui/kit/look';
import { StripTab } from '#ui/kit/tab';

const NORMAL = { color: 0xf2dcb9, outlineColor: 0x3f3f6f };
const SELECTED = { color: 0xfff3de, outlineColor: 0x663c25 };

/** One match of the season, with its date. */
export class SLGTab1 extends StripTab {
  ground!: Sprite;
  titleLabel!: Label;
  dateLabel!: Label;
  indicator!: Node;

  /** `day` has eight digits, the year first. */
  updateView(day: number, title: string): void {
    this.titleLabel.text = title;
    this.dateLabel.text = String(day).replace(/^\d{4}(\d\d)(\d\d)$/, '$1.$2');
  }

  setIndicator(isCurrent: boolean): void {
    this.indicator.active = isCurrent;
  }

  override handleSelectedChange(): void {
    this.ground.path = this.selected ? piece.button.primary : piece.button.dark;
    for (const label of [this.titleLabel, this.dateLabel]) Object.assign(label, this.selected ? SELECTED : NORMAL);
  }
}

export const matchTab = prefab(SLGTab1, f => (
  <Column
    width={112}
    height={78}
    gap={0}
    align="center"
    justify="center"
    add={<Sprite bind={f.ground} path={piece.button.dark} />}
  >
    <Title bind={f.titleLabel} size="body" {...outlined} {...NORMAL} />
    <Text bind={f.dateLabel} size="small" {...outlined} {...NORMAL} />
    <Tag
      name="Current"
      bindNode={f.indicator}
      text="#slg.season.now"
      floating={true}
      centerX={0}
      top={-18}
      active={false}
    />
  </Column>
));
