import { piece } from '#art/pieces';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Box, Button, Component, Label, Mask, type Node, prefab, Sprite } from '#engine';
import { playOnce, SpineKit } from '#ui/kit/effect';
import { RedDot } from '#ui/kit/look';
import type { RedPointComponent } from '#ui/kit/RedPointComponent';
import { art } from '../art';
import { TalentEffect } from '../effects';
import type { ShownTalents } from '../ShownTalents';
import { getTalentActiveQuality, getTalentActiveQualityKey } from '../slots';

const SELECTED_NUMBER = 0xbe664c;
const PLAIN_NUMBER = 0x6353b1;

/** One of the four slots: locked, waiting for a talent, or filled. */
export class RoleTalentSelectItem extends Component {
  button!: Button;
  glow!: Node;
  socket!: Sprite;
  icon!: Sprite;
  plus!: Sprite;
  lock!: Node;
  caption!: I18nSprite;
  disc!: Sprite;
  number!: Label;
  redPoint!: RedPointComponent;
  inlay!: Node;
  /** Nothing before it is first drawn. */
  private _shownId: number | undefined;

  updateView(pos: number, talents: ShownTalents, isSelected: boolean): void {
    const isLocked = talents.checkIsLock(pos);
    const talentId = talents.idAt(pos);
    this.showSelection(isSelected);
    this.showTalent(talentId);
    this.plus.node.active = !isLocked && talentId === 0 && talents.isOwn;
    this.lock.active = isLocked;
    this.caption.node.active = isLocked;
    const shade = isSelected ? 'yellow' : 'purple';
    this.caption.pathKey = `ui/tianfu/tf_txt_${getTalentActiveQualityKey(pos)}_${shade}`;
    const key = `roleTalent-${talents.role.instanceId}-${getTalentActiveQuality(pos)}`;
    this.redPoint.updateTypeList(talents.isOwn ? [key] : []);
  }

  private showSelection(isSelected: boolean): void {
    this.glow.active = isSelected;
    this.socket.picture = art.socket(isSelected);
    this.plus.picture = art.plus(isSelected);
    this.disc.picture = art.disc(isSelected);
    this.number.color = isSelected ? SELECTED_NUMBER : PLAIN_NUMBER;
  }

  private showTalent(talentId: number): void {
    const isNew = this._shownId !== undefined && talentId !== this._shownId;
    this._shownId = talentId;
    this.icon.node.active = talentId > 0;
    this.disc.node.active = talentId > 0;
    if (talentId === 0) return;
    const row = dal.tploader.talent.getTpl(talentId);
    const skill = dal.tploader.roleSpellTpl.getRoleSkillTpl(row.skillId());
    this.icon.path = PathConfig.Img_skillIcon.setValues(skill.iconId());
    this.number.text = String(row.num());
    if (isNew) playOnce(this.inlay, TalentEffect.INLAY, 'xiangqian');
  }
}

export const roleTalentSelectItem = prefab(RoleTalentSelectItem, f => (
  <Button bind={f.button} width={108} height={108} pressedScale={0.95}>
    <SpineKit bindNode={f.glow} path={TalentEffect.GLOW} animation="yueka" isLoop={true} />
    <Sprite bind={f.socket} />
    <Box width={82} height={82} add={<Mask shape="ellipse" />}>
      <Sprite bind={f.icon} width={88} height={88} />
    </Box>
    <Sprite name="Plus" bind={f.plus} />
    <Sprite name="Lock" bindNode={f.lock} path={piece.mark.lock} width={40} y={4} />
    <I18nSprite bind={f.caption} y={-50} scale={1.2} />
    <Sprite bind={f.disc} x={36} y={-36}>
      <Label bind={f.number} fontSize={20} bold={true} />
    </Sprite>
    <RedDot bind={f.redPoint} right={4} top={4} />
    <Box name="Inlay" bindNode={f.inlay} active={false} />
  </Button>
));
