import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import { LocaleFormat } from '#core/text/Locale';
import { RemoveRichTextColorTag } from '#core/text/richText';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Node, prefab, RichText, Row, Sprite } from '#engine';

export interface LevelEffect {
  readonly level: number;
  readonly text: string;
}

/** What one level of a weapon or a sky book brings, and whether it has come that far. */
class LevelEffectItem extends Component {
  lockFlag!: Node;
  activeFlag!: Node;
  effectLabel!: RichText;

  updateView({ level, text }: LevelEffect, isActive: boolean): void {
    this.activeFlag.active = isActive;
    this.lockFlag.active = !isActive;
    this.effectLabel.text =
      LocaleFormat('role_weapon_text_2', level) + (isActive ? text : RemoveRichTextColorTag(text));
    this.effectLabel.color = isActive ? color.jadeDeep : color.inkFaint;
  }
}

const levelEffectItem = prefab(LevelEffectItem, f => (
  <Row gap={space.small}>
    <Sprite name="Lock" bindNode={f.lockFlag} path={piece.mark.lock} width={26} height={26} />
    <Sprite name="Active" bindNode={f.activeFlag} path={piece.mark.check} width={26} height={26} />
    <RichText bind={f.effectLabel} fontSize={textSize.small} grow={1} />
  </Row>
));

export function showLevelEffects(column: Node, effects: readonly LevelEffect[], reached: number): void {
  UpdateLayoutItemList(column, levelEffectItem, effects, (node, effect) =>
    node.getComponent(LevelEffectItem)!.updateView(effect, effect.level <= reached),
  );
}
