import { Box, Component, type Label, Nested, type Node, prefab, Shapes, Sprite } from '#engine';
import type { GetLjtPRankResp, LjtPlayerRankInfo } from '#protocol/lunjiantai';
import { ListViewItem } from '#ui/kit/list';
import { Text } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { Team, type TeamPhoto } from '#ui/people/TeamPhoto';
import { art, ROW, type SideName } from '../../duel/art';

const HEIGHT = 140;
const HEAD = 66;
const BAR = { width: 164, height: 10 };

export interface ScorePair {
  readonly left?: LjtPlayerRankInfo;
  readonly right?: LjtPlayerRankInfo;
}

export const scorePairs = ({ prank1, prank2 }: GetLjtPRankResp): ScorePair[] =>
  Array.from({ length: Math.max(prank1.length, prank2.length) }, (_, row) => ({
    left: prank1[row],
    right: prank2[row],
  }));

class ScoreHalf extends Component {
  head!: PlayerHead;
  nameLabel!: Label;
  scoreLabel!: Label;
  bar!: Node;
  team!: TeamPhoto;

  show(entry: LjtPlayerRankInfo | undefined, most: number): void {
    this.node.active = entry !== undefined;
    if (!entry) return;
    this.head.updateView(entry.info ?? undefined);
    this.nameLabel.text = entry.info?.name ?? '';
    this.scoreLabel.text = String(entry.score);
    this.bar.width = most > 0 ? BAR.width * Math.min(entry.score / most, 1) : 0;
    this.bar.active = this.bar.width > 0;
    this.team.show(entry.roles);
  }
}

const scoreHalf = (side: SideName) => {
  const outer = (distance: number) => ({ [side]: distance });
  const line = {
    width: BAR.width,
    height: 26,
    align: side,
    wrap: false,
    overflow: 'shrink',
    ...outer(HEAD + 6),
  } as const;
  return prefab(ScoreHalf, f => (
    <Box width={HEAD + 6 + BAR.width} height={HEIGHT}>
      <Team bind={f.team} height={64} bottom={4} {...outer(0)} />
      <Box width={HEAD} height={HEAD} top={10} {...outer(0)}>
        <Nested of={playerHead} bind={f.head} scale={HEAD / 96} />
      </Box>
      <Text bind={f.nameLabel} size="small" tone="white" bold={true} top={10} {...line} />
      <Shapes {...BAR} {...outer(HEAD + 6)} top={40} shapes={[{ kind: 'box', fill: 0, fillOpacity: 0.5 }]}>
        <Sprite bindNode={f.bar} picture={art.barHalf(side)} {...BAR} {...outer(0)} />
      </Shapes>
      <Text name="Score" bind={f.scoreLabel} size="tiny" tone="light" top={51} {...line} />
    </Box>
  ));
};

/** The two members of one place, with their scores and line-ups. The list tells it the score that fills a bar. */
export class LunjiantaiScoreRankItem extends ListViewItem<ScorePair, number> {
  mark!: PlaceMark;
  own!: ScoreHalf;
  opposing!: ScoreHalf;

  override OnInitItem(pairs: readonly ScorePair[], most: number): void {
    const { left, right } = pairs[this._index];
    this.mark.show((left ?? right)?.rank ?? 0);
    this.own.show(left, most);
    this.opposing.show(right, most);
  }
}

export const scoreRankItem = prefab(LunjiantaiScoreRankItem, f => (
  <Sprite picture={art.rowGround(false, HEIGHT)} width={ROW.width} height={HEIGHT}>
    <Nested of={scoreHalf('left')} name="Left" bind={f.own} left={14} />
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={scoreHalf('right')} name="Right" bind={f.opposing} right={14} />
  </Sprite>
));
