import { color } from '#art/theme';
import { UpdateLayoutItemList } from '#core/view/UpdateLayoutItemList';
import {
  Box,
  Button,
  Component,
  Nested,
  type Node,
  type NodeProps,
  prefab,
  type Ref,
  Shapes,
  Sprite,
  whole,
} from '#engine';
import { art, PERSON } from './art';
import { imageOfIcon } from './portrait';
import { TeamWindow } from './TeamWindow';
import type { Teammate } from './teamHeads';
import { CROWD, teamPlaces } from './teamPlaces';

class Person extends Component {
  picture!: Sprite;
}

const person = prefab(Person, f => <Sprite bind={f.picture} />);

/** Decides who leads the team. A fallen member does so only if all have fallen. */
const rankOf = ({ hasFallen = false, quality, level }: Teammate): number =>
  (hasFallen ? 0 : 1_000_000) + quality * 10_000 + level;

const strongest = (team: readonly Teammate[]): Teammate =>
  team.reduce((best, one) => (rankOf(one) > rankOf(best) ? one : best));

/** A team as on a photograph, its strongest in front; the fallen are grey. A tap tells more about each. */
export class TeamPhoto extends Component {
  button!: Button;
  people!: Node;
  /** Where the leader's face is, from the middle. */
  leaderX = 0;

  show(team: readonly Teammate[], leader?: Teammate): void {
    this.node.active = team.length > 0;
    if (team.length === 0) return;
    const unit = this.node.height / CROWD.height;
    const places = teamPlaces(team.length, team.indexOf(leader ?? strongest(team)));
    UpdateLayoutItemList(this.people, person, places, (node, { who, x, size }) => {
      const { roleId, hasFallen = false } = team[who];
      const [width, height] = [PERSON.width * unit * size, PERSON.height * unit * size];
      const { picture } = node.getComponent(Person)!;
      picture.picture = art.amongOthers(imageOfIcon(roleId));
      node.setSize(width, height);
      node.position = { x: x * unit, y: height / 2 };
      node.grayscale = hasFallen;
    });
    this.leaderX = places[places.length - 1].x * unit;
    this.button.onClick = () => TeamWindow.open(team);
  }
}

/** Height above the background into which only hair and hats reach. */
const HAIR = 16;
const GROUND = { kind: 'box', radius: 4, fill: color.nightDeep, fillOpacity: 0.16 } as const;
const WALL = { kind: 'box', radius: 2, fill: color.gold, stroke: color.goldDeep, strokeWidth: 1 } as const;

const teamPhoto = prefab(TeamPhoto, f => (
  <Box add={<Button bind={f.button} pressedScale={0.97} />}>
    <Shapes shapes={[GROUND]} {...whole} top={HAIR} />
    <Box name="People" bindNode={f.people} width={0} height={0} bottom={0} />
    <Shapes shapes={[WALL]} height={4} left={0} right={0} bottom={0} />
  </Box>
));

/** Six people wide. */
export const Team = ({ height, ...props }: NodeProps & { bind: Ref<TeamPhoto>; height: number }) => (
  <Nested of={teamPhoto} width={(height * CROWD.width) / CROWD.height} height={height} {...props} />
);
