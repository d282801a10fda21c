import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { ECampType, EOutlineType } from '#enums';
import { commonRoles } from '#roles/buffChoice';
import type { BuffBagViewInfo, CommonBuff } from './records';

const favoured = [
  [ECampType.WARRIOR, EOutlineType.NONE],
  [ECampType.ZEN, EOutlineType.CURE],
  [ECampType.NONE, EOutlineType.NONE],
  [ECampType.NONE, EOutlineType.ATTACK],
] as const;

/** Buffs of no mode, with the texts of the reclaimed lands' skills, and the player's own roles. */
export function sampleRun(count: number): BuffBagViewInfo {
  const { reclaimStageChapterTpl, roleSpellTpl } = dal.tploader;
  const chapters = reclaimStageChapterTpl.getReclaimAllChapcterTplList().slice(0, count);
  const buffList = chapters.map((chapter, index): CommonBuff => {
    const skill = roleSpellTpl.getRoleSkillTpl(chapter.spellId())!;
    const [camp, outline] = favoured[index % favoured.length];
    const iconRes = PathConfig.Img_skillIcon.setValues(skill.iconId());
    return {
      buffID: index + 1,
      name: skill.name(),
      desc: skill.infoDes(),
      iconRes,
      camp,
      outline,
      quality: 2 + 2 * index,
    };
  });
  return { buffList, roleList: commonRoles(dal.role.getRoleList()) };
}
