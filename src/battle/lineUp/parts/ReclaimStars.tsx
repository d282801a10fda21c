import { piece } from '#art/pieces';
import { color, space, textSize } from '#art/theme';
import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import { Component, type Label, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import type { RoleInfo } from '#roles/records';
import { Text } from '#ui/kit/look';
import { LINE_UP_STAR, lineUpConditions, meetsConditions, missionIdsOf } from '../../rules/reclaimCondition';

const LIT = 0x73f377;
const UNLIT = 0xd3e9ef;
const STAR = { width: 24, height: 24 };
/** The width of all three texts together, without their stars. */
const TEXT_ROOM = 410;

export class FormationStarCell extends Component {
  title!: Label;
  icon!: Node;

  setData(text: string, fontSize: number, isLit: boolean): void {
    this.title.text = text;
    this.title.fontSize = fontSize;
    this.title.color = isLit ? LIT : UNLIT;
    this.icon.active = isLit;
  }
}

const formationStarCell = prefab(FormationStarCell, f => (
  <Row height={26} gap={4}>
    <Sprite path={piece.mark.star} {...STAR} grayscale={true} opacity={110} />
    <Sprite name="LitStar" bindNode={f.icon} path={piece.mark.star} {...STAR} left={0} centerY={0} />
    <Text bind={f.title} size="small" wrap={false} />
  </Row>
));

function starsWon(stage: tpl.ReclaimStageDataTpl): readonly number[] {
  const { reclaim } = dal;
  return (
    reclaim.getChapterAllStages(reclaim.mapId, stage.chapterId())?.find(({ id }) => id === stage.id())?.status ?? []
  );
}

/** What a reclaim stage asks for its stars. Those that are won are lit, and so is the one that the team would earn. */
export class ReclaimStars extends Component {
  show(stage: tpl.ReclaimStageDataTpl, team: readonly RoleInfo[]): void {
    const missions = missionIdsOf(stage).map(id => dal.tploader.stageMissionTpl.getStageMissionTpl(id));
    if (missions.some(row => row.id() === 0)) return;
    const lit = new Set(starsWon(stage));
    if (meetsConditions(lineUpConditions(dal.tploader, stage), team)) lit.add(LINE_UP_STAR);
    const texts = missions.map(row => Locale(row.name()));
    const fontSize = Math.min(textSize.small, Math.floor(TEXT_ROOM / texts.join('').length));
    UpdateLayoutItemList(this.node, formationStarCell, texts, (node, text, index) =>
      node.getComponent(FormationStarCell)!.setData(text, fontSize, lit.has(index + 1)),
    );
  }
}

export const reclaimStars = prefab(ReclaimStars, () => (
  <Row
    height={32}
    gap={space.small}
    padding={[0, 12, 0, 8]}
    add={<Shapes shapes={[{ kind: 'box', radius: 10, fill: color.nightDeep, fillOpacity: 0.78 }]} />}
  />
));
