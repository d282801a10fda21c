import { space } from '#art/theme';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc } from '#core/text/Locale';
import { Box, type Label, Nested, prefab, Sprite } from '#engine';
import { type RolePaintingSpine, rolePaintingSpine } from '#roles/views/RolePaintingSpine';
import { GuideReport } from '#ui/guide/reports';
import { CostRow, RoundButton, Title } from '#ui/kit/look';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { art } from './art';

/** A role on a rock in the light, with a button that shows what she can do. */
export class RoleShowcase extends UIBasePanel {
  spine!: RolePaintingSpine;
  profession!: Sprite;
  camp!: Sprite;
  roleName!: Label;
  private _roleId = 0;

  show(roleId: number): void {
    const role = dal.tploader.roleTpl.getRoleTpl(roleId);
    this.node.active = role !== null;
    if (!role) return;
    this._roleId = roleId;
    this.profession.path = PathConfig.Img_outlineIcon.setValues(role.outline());
    this.camp.path = PathConfig.Img_campIcon.setValues(role.camp());
    this.roleName.text = LocaleDesc(role.name());
    this.spine.updateSpine(roleId);
  }

  onClick_BtnVideo(): void {
    dal.battle.openBattleSkillPreview(this._roleId);
    GuideReport.reportKeyStr('first_review');
  }
}

export const roleShowcase = prefab(RoleShowcase, f => (
  <Box width={300} height={420}>
    <Sprite picture={art.stand()} y={-6} />
    <Nested of={rolePaintingSpine} bind={f.spine} y={-136} scale={1.3} scaleX={-1.3} />
    <CostRow bottom={8} centerX={0} gap={space.tight} height={44}>
      <Sprite bind={f.camp} width={34} height={34} />
      <Sprite bind={f.profession} width={34} height={34} />
      <Title name="RoleName" bind={f.roleName} size="heading" tone="light" wrap={false} />
    </CostRow>
    <RoundButton name="BtnVideo" text="#firstGift.preview" right={-70} bottom={20}>
      <Sprite picture={art.spell()} />
    </RoundButton>
  </Box>
));
