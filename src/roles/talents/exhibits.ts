import { dal } from '#core/dal';
import { EQualityType, ERoleOpenType, EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { WindowKit } from '#ui/kit/WindowKit';
import { openPlayerCard } from '#ui/people/openPlayerCard';
import { risenAtMost } from '../detail/testing';
import { getRoleListSort } from '../lists';

function openTalents(): unknown {
  const [roleInfo] = dal.role.getRoleList().sort(getRoleListSort);
  return (
    roleInfo && WindowKit.instance.OpenWindow(EWindowType.ROLE_TALENT_MAIN, { roleInfo, openType: ERoleOpenType.SELF })
  );
}

export const exhibits: Exhibits = {
  ROLE_TALENT_MAIN: openTalents,
  TalentLocked: { prepare: risenAtMost(EQualityType.LONGMEN), open: openTalents, taps: ['Slot4'] },
  TalentsOfAnother: {
    open: () => openPlayerCard(dal.session.playerInfo!.playerId),
    taps: ['ViewOthersWindow 0 BtnRole', 'BtnTalent'],
  },
  ROLE_TALENT_LIST: { open: openTalents, taps: ['Slot2', 'Talents 2'] },
  TalentText: { open: openTalents, taps: ['talentLayout', 'Slots 3 BtnInfo'] },
  ROLE_TALENT_PREVIEW: { open: openTalents, taps: ['BtnPreview'] },
  ROLE_TALENT_RESONANCE_ATTR: { open: openTalents, taps: ['BtnSelectResonanceAttr', 'Attr2'] },
  ROLE_TALENT_ACTIVE: () => WindowKit.instance.OpenWindow(EWindowType.ROLE_TALENT_ACTIVE, 2),
};
