import { space } from '#art/theme';
import type { StageMapStar } from '#battle/rules/StageMapStar';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Component, type Label, prefab, Row, Sprite } from '#engine';
import { Text } from '#ui/kit/look';
import { art } from '../art';
import { Panel, Patch } from './ResultPanel';

const STARS = 3;
const MET = 0x73f377;
const MISSED = 0xd3d5ef;

/** What a stage asks for each of its three stars, those that were earned lit. */
export class StarConditions extends Component {
  stars!: Sprite[];
  titles!: Label[];

  show(missionIds: readonly number[], earned: StageMapStar): void {
    for (const [index, title] of this.titles.entries()) {
      const isMet = earned.isComplete(index);
      title.text = Locale(dal.tploader.stageMissionTpl.getStageMissionTpl(missionIds[index] ?? 0)?.name() ?? null);
      title.color = isMet ? MET : MISSED;
      this.stars[index].picture = isMet ? art.star() : art.emptyStar();
    }
  }
}

export const starConditions = prefab(StarConditions, f => (
  <Panel title="#result.starConditions">
    {Array.from({ length: STARS }, () => (
      <Row width={500} gap={space.small} padding={[4, 16, 4, 16]} add={<Patch />}>
        <Sprite bind={f.stars.each} width={34} height={34} />
        <Text bind={f.titles.each} grow={1} />
      </Row>
    ))}
  </Panel>
));
