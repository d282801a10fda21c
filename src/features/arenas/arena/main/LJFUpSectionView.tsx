import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { Box, Column, Fill, type Label, Nested, prefab, Sprite } from '#engine';
import { EQualityType, EWindowType } from '#enums';
import { art } from '#ui/items/tips/art';
import { PrimaryButton, Shade, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { WindowKit } from '#ui/kit/WindowKit';
import { type GradeFlag, gradeFlagOf, gradeName, recordedGrade } from './GradeFlag';

/** Shows a new grade once, and leads on to the opponents. */
export class LJFUpSectionView extends UIBaseWindow {
  flag!: GradeFlag;
  gradeText!: Label;

  protected override initView(): void {
    dal.arena.lunjianfengUPSection = false;
    const grade = recordedGrade();
    if (!grade) return;
    this.flag.show(grade);
    this.gradeText.text = gradeName(grade);
  }

  override onClick_BtnClose(): void {
    super.onClick_BtnClose();
    WindowKit.instance.OpenWindow(EWindowType.LUN_JIAN_FENG_CHALLENGE);
  }
}

export const upSectionPre = prefab(LJFUpSectionView, f => (
  <Fill>
    <Shade />
    <Shade />
    <Column centerX={0} centerY={0} gap={space.medium} align="center">
      <Title text="#peak.risen" fontSize={56} tone="light" outlineColor={color.cinnabarDeep} outlineWidth={5} />
      <Box width={420} height={360}>
        <Sprite picture={art.halo(EQualityType.JINDAN)} width={520} height={520} />
        <Nested of={gradeFlagOf(2)} bind={f.flag} />
      </Box>
      <Title bind={f.gradeText} tone="white" />
      <PrimaryButton name="BtnClose" text="#peak.goOn" />
    </Column>
  </Fill>
));
