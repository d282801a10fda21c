import { Box, Fill, type Node, prefab, Sprite } from '#engine';
import { TabPanelComp } from '#ui/kit/tab';
import { art } from '../art';
import { knockoutPlayer } from './EternalPinnacleKnockoutPlayer';
import { EternalPinnalceConfig, type MatchLine } from './EternalPinnalceConfig';

/** The table measures its lines from a point this far above the one for its places. */
const LINES_Y = 45;

/** The bracket of a zone's eight players. */
export class EternalPinnacleKnockoutPanel extends TabPanelComp {
  places!: Node;

  override start(): void {
    for (const { round, playerInfos, reportInfos } of EternalPinnalceConfig) {
      for (const { pos } of reportInfos) this.addPlace(pos.x, pos.y).updateReport();
      for (const { team, pos } of playerInfos) this.addPlace(pos.x, pos.y).updatePlayer(round, team);
    }
  }

  private addPlace(x: number, y: number) {
    const place = knockoutPlayer.make();
    this.places.addChild(Object.assign(place.node, { x, y }));
    return place;
  }
}

const Line = ({ size, pos, angle, resIdx, scale }: MatchLine) => (
  <Sprite picture={art.line(resIdx)} {...size} {...pos} angle={angle} scaleX={scale?.x ?? 1} />
);

export const knockoutPanel = prefab(EternalPinnacleKnockoutPanel, f => (
  <Fill>
    <Box width={584} height={720} y={LINES_Y}>
      {EternalPinnalceConfig.flatMap(({ matchLineInfos }) => matchLineInfos).map(Line)}
      <Sprite name="ToReport" picture={art.line(2)} width={16} height={34} x={53} y={30 - LINES_Y} angle={90} />
    </Box>
    <Box bindNode={f.places} width={584} height={720} />
  </Fill>
));
