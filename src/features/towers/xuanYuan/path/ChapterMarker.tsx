import { Locale } from '#core/text/Locale';
import { Component, type Label, prefab, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { art } from '../art';

const SIZES = { current: [90, 81], other: [67, 61] } as const;

/** One of the three chapters: behind, current or ahead. */
export class ChapterMarker extends Component {
  ground!: Sprite;
  label!: Label;

  show(chapter: number, current: number): void {
    const [width, height] = chapter === current ? SIZES.current : SIZES.other;
    this.ground.picture = art.marker(chapter <= current);
    this.node.setSize(width, height);
    this.label.text = chapter === current ? `第${chapter}${Locale('xyt.level.guan')}` : String(chapter);
  }
}

export const chapterMarker = prefab(ChapterMarker, f => (
  <Sprite bind={f.ground} width={67} height={61}>
    <Text bind={f.label} tone="light" bold={true} wrap={false} />
  </Sprite>
));
