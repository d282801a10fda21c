import { piece } from '#art/pieces';
import { space, textSize } from '#art/theme';
import type { tpl } from '#config/schema';
import { LocaleFormat } from '#core/text/Locale';
import { RemoveRichTextColorTag } from '#core/text/richText';
import { Component, type Node, prefab, RichText, Row, Sprite } from '#engine';
import { skillText } from './views';

const UNLOCKED = 0x495379;
const LOCKED = 0x676772;

/** The skill of one level, and whether the book has come that far. */
export class SkyBookEffectItem extends Component {
  Img1!: Node;
  Img2!: Node;
  effectLabel!: RichText;

  updateView(row: tpl.GodWareSoulTpl, level: number): void {
    const isUnlocked = level >= row.level();
    const text = isUnlocked ? skillText(row) : RemoveRichTextColorTag(skillText(row));
    this.Img1.active = isUnlocked;
    this.Img2.active = !isUnlocked;
    this.effectLabel.text = LocaleFormat('role_weapon_text_2', row.level()) + text;
    this.effectLabel.color = isUnlocked ? UNLOCKED : LOCKED;
  }
}

export const effectItem = prefab(SkyBookEffectItem, f => (
  <Row gap={space.small}>
    <Sprite name="Active" bindNode={f.Img1} path={piece.mark.check} width={26} height={26} />
    <Sprite name="Lock" bindNode={f.Img2} path={piece.mark.lock} width={26} height={26} />
    <RichText bind={f.effectLabel} fontSize={textSize.small} grow={1} />
  </Row>
));
