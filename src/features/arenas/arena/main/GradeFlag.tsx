import { color } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Component, type Label, prefab, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { art } from '../art';
import { numeralOf } from '../rules';

export const tierName = (grade: tpl.ArenaGradeTpl): string => Locale(`lun_jian_feng_stage_name_${grade.quality()}`);

export const gradeName = (grade: tpl.ArenaGradeTpl): string => `${tierName(grade)} ${numeralOf(dal.tploader, grade)}`;

/** The grade that the arena record names. */
export const recordedGrade = (): tpl.ArenaGradeTpl | null =>
  dal.tploader.lunJianFengGradeTpl.getLunJianFengGradeTpl(dal.arena.lunJianFengInfo?.grade ?? 0);

/** The flag of a tier, with the grade's numeral on it. */
export class GradeFlag extends Component {
  flag!: Sprite;
  numeral!: Label;

  show(grade: tpl.ArenaGradeTpl): void {
    const picture = art.flag(grade.quality());
    this.flag.picture = picture.scaled(this.flag.node.width / picture.width);
    this.numeral.text = numeralOf(dal.tploader, grade);
  }
}

export const gradeFlagOf = (scale: number) =>
  prefab(GradeFlag, f => (
    <Box width={120 * scale} height={152 * scale}>
      <Sprite bind={f.flag} width={120 * scale} height={152 * scale} />
      <Text bind={f.numeral} y={-34 * scale} fontSize={28 * scale} color={color.goldLight} bold={true} wrap={false} />
    </Box>
  ));
