import { space } from '#art/theme';
import { elements } from '#config/elements';
import type { tpl } from '#config/schema';
import { RoleSkillInfo } from '#config/values';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { Box, Column, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine, showSkillIcons } from '#roles/views';
import { CostRow, GlyphButton, SignButton, Text, TipsCard, Title, TouchWall } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { bossOf } from '../bosses';
import { type TeamSwitch, teamSwitch } from '../TeamSwitch';

const SKILL_LOOK = { notGray: true, hideName: true, hideLock: true, hideLevel: true };

/** The boss of a stage in its lair, with its arts and what is said of it. */
export class BossStage extends UIBasePanel {
  figure!: RolePaintingSpine;
  camp!: Sprite;
  nameLabel!: Label;
  skills!: Node;
  teams!: TeamSwitch;
  storyBtn!: Node;
  storyCard!: Node;
  story!: Label;
  private _stageId = 0;

  /** Another stage begins with its first team. */
  show(stage: tpl.EquipBossTpl): void {
    if (stage.id() === this._stageId) return;
    this._stageId = stage.id();
    this.story.text = Locale(stage.introduce() ?? '');
    this.showStory(false);
    this.teams.show(stage.bossIndexLength(), team => this.showBoss(bossOf(stage, team)));
  }

  onClick_BtnOpenStory(): void {
    this.showStory(true);
  }

  onClick_BtnCloseStory(): void {
    this.showStory(false);
  }

  private showStory(isShown: boolean): void {
    this.storyCard.active = isShown;
    this.storyBtn.active = !isShown;
  }

  private showBoss(npc: tpl.NpcInstanceTpl): void {
    const role = dal.tploader.roleTpl.getRoleTpl(npc.roleId());
    const skills = [npc.skill(), ...elements(npc, 'passiveSkill')].map(
      (skillId, index) => new RoleSkillInfo({ skillId, level: 1 }, index, index === 0),
    );
    this.figure.updateSpine(npc.roleId());
    this.camp.path = PathConfig.Img_campIcon.setValues(role?.camp() ?? 0);
    this.nameLabel.text = LocaleDesc(role?.name());
    showSkillIcons(this.skills, skills, 0, SKILL_LOOK);
  }
}

export const bossStage = prefab(BossStage, f => (
  <Box width={584} height={390}>
    <Nested of={rolePaintingSpine} bind={f.figure} y={-130} />
    <CostRow left={0} top={0} height={48}>
      <Sprite bind={f.camp} width={40} height={40} />
      <Title name="BossName" bind={f.nameLabel} size="heading" tone="light" wrap={false} />
    </CostRow>
    <GlyphButton name="BtnOpenStory" bindNode={f.storyBtn} glyph="scroll" text="#equipBoss.story" left={0} top={68} />
    <Column left={0} bottom={0} gap={2} align="start">
      <CostRow height={30} padding={[0, 14, 2, 14]}>
        <Text text="#climb_tips_bossSkill" size="tiny" tone="light" wrap={false} />
      </CostRow>
      <Row bindNode={f.skills} gap={space.tight} />
    </Column>
    <Nested of={teamSwitch} bind={f.teams} right={0} bottom={0} />
    <TipsCard
      bindNode={f.storyCard}
      left={0}
      right={0}
      bottom={0}
      padding={[26, 76, 28, 28]}
      active={false}
      add={<TouchWall />}
    >
      <Text name="Story" bind={f.story} size="small" tone="white" />
      <SignButton name="BtnCloseStory" sign="close" right={12} top={12} width={52} height={52} />
    </TipsCard>
  </Box>
));
