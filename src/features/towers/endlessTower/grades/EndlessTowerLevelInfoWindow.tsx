import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import {
  Box,
  Column,
  Component,
  type Label,
  Nested,
  type Node,
  prefab,
  Row,
  Scroll,
  type ScrollView,
  Sprite,
} from '#engine';
import { Inset, Popup, Tag, Text, Title } from '#ui/kit/look';
import { UIBaseWindow } from '#ui/kit/UIBaseWindow';
import { type GradeBadge, gradeBadge } from './GradeBadge';

/** A part of a grade, with the stars to be won in it. */
export class EndlessTowerLevelInfoStarItem extends Component {
  levelNameLabel!: Label;
  starLabel!: Label;
  nowIcon!: Node;
}

const starItem = prefab(EndlessTowerLevelInfoStarItem, f => (
  <Row height={36} gap={space.tight}>
    <Text bind={f.levelNameLabel} wrap={false} />
    <Tag name="Now" bindNode={f.nowIcon} text="#endlessTower.info.now" />
    <Box grow={1} />
    <Sprite path={piece.mark.star} width={24} height={24} />
    <Text bind={f.starLabel} tone="gold" width={36} />
  </Row>
));

export class EndlessTowerLevelInfoItem extends Component {
  badge!: GradeBadge;
  levelNameLabel!: Label;
  starLayout!: Node;
}

const gradeItem = prefab(EndlessTowerLevelInfoItem, f => (
  <Inset>
    <Row gap={space.medium}>
      <Column width={120} align="center">
        <Box width={96} height={96}>
          <Nested of={gradeBadge} bind={f.badge} scale={0.6} />
        </Box>
        <Title bind={f.levelNameLabel} size="heading" />
      </Column>
      <Column bindNode={f.starLayout} grow={1} />
    </Row>
  </Inset>
));

/** All grades, with the player's own marked. */
export class EndlessTowerLevelInfoWindow extends UIBaseWindow {
  grades!: ScrollView;

  protected override initView(): void {
    const tower = dal.endlessTower;
    const current = tower.getEndlessTowerLevelInfo(tower.endlessTowerInfo.level);
    // Both lists have holes, which `Object.values` leaves out.
    for (const { mainLevel, subLevelList } of Object.values(dal.tploader.endlessLevelTpl.getEndlessLevelList())) {
      const item = gradeItem.make();
      item.badge.show({ mainLevel, subLevel: 0 });
      item.levelNameLabel.text = Locale(`endlessTower.main.level.${mainLevel}`);
      for (const { subLevel, starList } of Object.values(subLevelList)) {
        const part = starItem.make();
        part.levelNameLabel.text = tower.getEndlessTowerLevelName(mainLevel, subLevel);
        part.starLabel.text = String(starList.length);
        part.nowIcon.active = mainLevel === current.mainLevel && subLevel === current.subLevel;
        item.starLayout.addChild(part.node);
      }
      this.grades.content.addChild(item.node);
    }
  }
}

export default prefab(EndlessTowerLevelInfoWindow, f => (
  <Popup title="#endlessTower.info.title">
    <Row padding={[0, 28, 0, 28]}>
      <Text text="#endlessTower.info.level" size="small" tone="soft" grow={1} />
      <Text text="#endlessTower.info.star" size="small" tone="soft" />
    </Row>
    <Scroll bind={f.grades} gap={space.small} height={640} />
  </Popup>
));
