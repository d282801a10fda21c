import { color, space } from '#art/theme';
import { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Column, Component, type Label, Nested, type Node, prefab, Row, Sprite } from '#engine';
import { Arrives, Celebration, swells } from '#ui/kit/celebration';
import { SpineKit } from '#ui/kit/effect';
import { Divider, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type RoleTalent, roleTalent } from '../views/RoleTalent';
import { art } from './art';
import { TalentEffect } from './effects';
import { skillOfTalent } from './ShownTalents';
import { getTalentActiveQuality } from './slots';
import { slotTitle } from './slotTitle';

class OfferedTalent extends Component {
  icon!: RoleTalent;
  nameLabel!: Label;

  updateView(talentId: number): void {
    this.icon.updateView({ talentId });
    this.nameLabel.text = skillOfTalent(talentId).name;
  }
}

const offeredTalent = prefab(OfferedTalent, f => (
  <Column width={110} gap={space.tight} align="center">
    <Nested of={roleTalent} bind={f.icon} />
    <Text bind={f.nameLabel} tone="light" wrap={false} />
  </Column>
));

/** Announces the slot that a rise has opened, with the talents that it offers. Opens with the slot's position. */
export class RoleTalentActiveInfoWindow extends UIBaseWindow<number> {
  qualityPlate!: I18nSprite;
  titleLabel!: Label;
  talents!: Node;

  protected override onLoad(): void {
    super.onLoad();
    const pos = this.initData;
    this.qualityPlate.pathKey = PathConfig.Img_Quality_Tu_Jian.setValues(getTalentActiveQuality(pos));
    this.titleLabel.text = slotTitle(pos);
    for (const row of dal.tploader.talent.getListByPos(pos)) {
      const talent = offeredTalent.make();
      talent.updateView(row.id());
      this.talents.addChild(talent.node);
    }
  }

  /** The last window of a rise: the popups that have waited for it may come. */
  override onClose(): void {
    dal.mq.unLock();
  }
}

export default prefab(RoleTalentActiveInfoWindow, f => (
  <Celebration
    ground={art.sky()}
    scene={[
      <Sprite picture={art.aura().scaled(1.5)} />,
      <SpineKit path={TalentEffect.GLOW} animation="yueka" isLoop={true} scale={2.6} />,
      <Arrives way={swells}>
        <Sprite picture={art.socket(true).scaled(2.5)} />
        <I18nSprite bind={f.qualityPlate} height={78} />
      </Arrives>,
    ]}
  >
    <Row gap={space.small}>
      <Title bind={f.titleLabel} tone="light" fontSize={44} wrap={false} />
      <Title text="#talent.opened" tone="white" fontSize={44} wrap={false} />
    </Row>
    <Divider width={480} />
    <Row bindNode={f.talents} gap={space.small} justify="center" />
    <Text text="#talent.openedHint" size="small" color={color.paperEdge} align="center" width={560} />
  </Celebration>
));
