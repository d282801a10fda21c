import { piece } from '#art/pieces';
import { color, space } from '#art/theme';
import type { StageMapStar } from '#battle/rules/StageMapStar';
import { Locale } from '#core/text/Locale';
import { Component, type Label, prefab, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';

/** One of a stage's conditions, with its star. */
export class StageStarCell extends Component {
  star!: Sprite;
  desric!: Label;

  setData(index: number, textKey: Parameters<typeof Locale>[0], stars: StageMapStar | undefined): void {
    const isWon = index < (stars?.starNum ?? 0);
    this.star.node.grayscale = !isWon;
    this.desric.text = Locale(textKey);
    this.desric.color = isWon ? color.ink : color.inkFaint;
  }
}

export const stageStarCell = prefab(StageStarCell, f => (
  <Row gap={space.small}>
    <Sprite name="Star" bind={f.star} path={piece.mark.star} width={32} height={32} />
    <Text bind={f.desric} grow={1} />
  </Row>
));
