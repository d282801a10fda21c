import { piece } from '#art/pieces';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Component, type Label, Mask, type Node, prefab, Sprite } from '#engine';
import { art } from './art';
import { NumberDisc } from './NumberDisc';

export interface TalentParams {
  /** 0 shows a lock. */
  readonly talentId: number;
  /** `isOpen`: an empty slot that can be filled has no lock. */
  readonly opts?: { readonly showId?: boolean; readonly isOpen?: boolean };
}

/** The icon of a talent, or a lock. */
export class RoleTalent extends Component {
  lock!: Node;
  talentIcon!: Sprite;
  talentIdBg!: Node;
  talentId!: Label;

  updateView({ talentId, opts }: TalentParams): void {
    this.lock.active = talentId === 0 && !opts?.isOpen;
    this.talentIcon.node.active = talentId !== 0;
    this.talentIdBg.active = talentId !== 0 && opts?.showId === true;
    if (talentId === 0) return;
    const { roleSpellTpl, talent } = dal.tploader;
    const row = talent.getTpl(talentId);
    this.talentIcon.path = PathConfig.Img_skillIcon.setValues(roleSpellTpl.getRoleSkillTpl(row.skillId()).iconId());
    this.talentId.text = String(row.num());
  }
}

export const roleTalent = prefab(RoleTalent, f => (
  <Sprite picture={art.socket()} width={88} height={88}>
    <Sprite bindNode={f.lock} path={piece.mark.lock_gold} width={36} />
    <Box width={75} height={75} add={<Mask shape="ellipse" />}>
      <Sprite bind={f.talentIcon} width={80} height={80} active={false} />
    </Box>
    <NumberDisc bindNode={f.talentIdBg} bindLabel={f.talentId} x={31} y={-31} scale={1.1} active={false} />
  </Sprite>
));
