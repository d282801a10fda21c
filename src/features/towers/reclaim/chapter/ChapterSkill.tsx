import { space } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { Button, Column, type Label, prefab, Row, Sprite } from '#engine';
import { OpenSkillPopWindow } from '#ui/items/tips/OpenSkillPopWindow';
import { Text } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';

/** The skill that helps whoever fights in a chapter. */
export class ChapterSkill extends UIBasePanel {
  icon!: Sprite;
  skillName!: Label;
  skillDesc!: Label;
  private _skill: tpl.RoleSkillTpl | null = null;

  show(chapterId: number): void {
    const { reclaimStageChapterTpl, roleSpellTpl } = dal.tploader;
    const skill = roleSpellTpl.getRoleSkillTpl(
      reclaimStageChapterTpl.getReclaimStageChapterTpl(chapterId)?.spellId() ?? 0,
    );
    this._skill = skill;
    this.node.active = skill !== null;
    if (!skill) return;
    this.icon.path = PathConfig.Img_skillIcon.setValues(skill.iconId());
    this.skillName.text = LocaleFormat('reclaim.skill', LocaleDesc(skill.name()));
    this.skillDesc.text = LocaleDesc(skill.infoDes());
  }

  onClick_BtnSkill(): void {
    if (this._skill) OpenSkillPopWindow.show(this._skill);
  }
}

export const chapterSkill = prefab(ChapterSkill, f => (
  <Row gap={space.small}>
    <Sprite name="BtnSkill" bind={f.icon} width={68} height={68} add={<Button />} />
    <Column grow={1}>
      <Text bind={f.skillName} size="small" tone="gold" bold={true} />
      <Text bind={f.skillDesc} size="tiny" tone="soft" />
    </Column>
  </Row>
));
