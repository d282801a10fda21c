import { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { LocaleFormat } from '#core/text/Locale';
import { Box, type Label, prefab, Sprite } from '#engine';
import type { EGeniusType } from '#enums';
import { Text } from '#ui/kit/look';
import { TreeListTitleItem } from '#ui/kit/tree';
import { gradeShades } from '../../views/grades';
import { art, SHELF_WIDTH } from '../art';

export interface CodexSection {
  readonly genius: EGeniusType;
  /** Of the roles that it lists, how many the player has met. */
  readonly known: number;
  readonly total: number;
}

/** Begins the roles of one genius. */
export class RoleBookTitleItem extends TreeListTitleItem<CodexSection> {
  bg!: Sprite;
  icon!: I18nSprite;
  countLabel!: Label;

  override updateView({ genius, known, total }: CodexSection): void {
    this.bg.picture = art.section(genius);
    this.countLabel.outlineColor = gradeShades(genius).deep;
    this.icon.pathKey = PathConfig.Img_geniusIcon.setValues(genius);
    this.countLabel.text = LocaleFormat('codex.known', known, total);
  }
}

export const roleBookTitleItem = prefab(RoleBookTitleItem, f => (
  <Box width={SHELF_WIDTH} height={56}>
    <Sprite bind={f.bg} />
    <I18nSprite bind={f.icon} left={22} centerY={0} />
    <Text
      bind={f.countLabel}
      size="small"
      tone="white"
      bold={true}
      left={116}
      centerY={0}
      wrap={false}
      outlineWidth={3}
    />
  </Box>
));
