import { css } from '#art/svg';
import { color, textSize } from '#art/theme';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Box, Component, type Label, Nested, type Node, prefab, RichText, Shapes, Sprite } from '#engine';
import { ListViewItem } from '#ui/kit/list';
import { Text } from '#ui/kit/look';
import { type PlaceMark, placeMark } from '#ui/people/PlaceMark';
import { type HeadParams, type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { art, ROW, type SideName } from './art';
import { RankArrow, type RankArrowView } from './RankArrow';

const BAR = { width: 111, height: 14 };
const HEAD = 72;
const TEXT_WIDTH = 168;
/** Places that nobody has taken yet step back. */
const BLANK = 170;

export interface Standing {
  readonly rank: number;
  readonly score: number;
}

export interface DuelMember extends Standing {
  readonly head: HeadParams;
  readonly name: string;
  /** As the player has last seen him. */
  readonly before?: Standing;
}

/** The members of one place: of the own guild at the left. With neither the row is blank. */
export interface DuelPair {
  readonly left?: DuelMember;
  readonly right?: DuelMember;
}

/** Values that all rows of a list share. */
export interface DuelTerms {
  /** The score that fills a bar. */
  readonly most: number;
  readonly gainColor: number;
  /** Round the scores of the own row. */
  readonly ownOutline: number;
  /** A row without a right member says that he is missing. */
  readonly marksMissing: boolean;
}

const gainOf = ({ score, before }: DuelMember) => Math.max(0, score - (before?.score ?? score));

function scoreText(member: DuelMember, { gainColor, ownOutline }: DuelTerms, isOwn: boolean): string {
  const gain = gainOf(member);
  const added = gain > 0 ? `<color=${css(gainColor)}>+${FormatCommonNum(gain)}</color>` : '';
  const text = FormatCommonNum(member.score - gain) + added;
  return isOwn ? `<outline color=${css(ownOutline)} width=2>${text}</outline>` : text;
}

class DuelHalf extends Component {
  head!: PlayerHead;
  nameLabel!: Label;
  scoreLabel!: RichText;
  /** From the bar's root: what he had, and beyond it what he has gained. */
  bar!: Node;
  extraBar!: Node;
  arrow!: RankArrowView;

  show(member: DuelMember | undefined, terms: DuelTerms, isOwn: boolean): void {
    this.node.active = member !== undefined;
    if (!member) return;
    const lengthOf = (score: number) => (terms.most > 0 ? BAR.width * Math.min(score / terms.most, 1) : 0);
    const gain = gainOf(member);
    this.head.showWithCard(member.head);
    this.nameLabel.text = member.name;
    this.scoreLabel.text = scoreText(member, terms, isOwn);
    this.bar.width = lengthOf(member.score);
    this.bar.active = this.bar.width > 0;
    this.extraBar.width = lengthOf(gain);
    this.extraBar.active = gain > 0;
    this.arrow.show((member.before?.rank ?? member.rank) - member.rank);
  }
}

const duelHalf = (side: SideName) => {
  const outer = (distance: number) => ({ [side]: distance });
  const inner = { [side === 'left' ? 'right' : 'left']: 0 };
  const line = { width: TEXT_WIDTH, align: side, wrap: false, overflow: 'shrink', ...outer(HEAD + 6) } as const;
  return prefab(DuelHalf, f => (
    <Box width={HEAD + 6 + TEXT_WIDTH} height={ROW.height}>
      <Box width={HEAD} height={HEAD} {...outer(0)}>
        <Nested of={playerHead} name="BtnHead" bind={f.head} scale={HEAD / 96} />
      </Box>
      <Text bind={f.nameLabel} size="small" tone="white" bold={true} top={9} height={26} {...line} />
      <Shapes {...BAR} {...outer(HEAD + 6)} top={37} shapes={[{ kind: 'box', fill: 0, fillOpacity: 0.5 }]}>
        <Sprite bindNode={f.bar} picture={art.barHalf(side)} {...BAR} {...outer(0)}>
          <Shapes bindNode={f.extraBar} {...BAR} {...inner} shapes={[{ kind: 'box', fill: color.goldLight }]} />
        </Sprite>
      </Shapes>
      <RichText name="Score" bind={f.scoreLabel} fontSize={textSize.tiny + 1} color={color.paper} top={54} {...line} />
      <RankArrow bind={f.arrow} size={0.45} top={33} {...inner} />
    </Box>
  ));
};

/** Two members of one place, each with his score and what has changed: the cell of a list, or the line below it. */
export class DuelRow extends ListViewItem<DuelPair, DuelTerms> {
  ground!: Sprite;
  mark!: PlaceMark;
  own!: DuelHalf;
  opposing!: DuelHalf;
  nullNode!: Node;
  /** Says so where only the opposing guild has somebody. */
  vacant!: Node;

  override OnInitItem(pairs: readonly DuelPair[], terms: DuelTerms): void {
    this.show(pairs[this._index], terms);
  }

  show({ left, right }: DuelPair, terms: DuelTerms, isOwn = false): void {
    const place = (left ?? right)?.rank ?? 0;
    this.ground.picture = art.rowGround(isOwn);
    this.node.opacity = left || right || isOwn ? 255 : BLANK;
    this.mark.show(place);
    this.own.show(left, terms, isOwn);
    this.opposing.show(right, terms, isOwn);
    this.nullNode.active = terms.marksMissing && left !== undefined && !right;
    this.vacant.active = !left && right !== undefined;
  }
}

export const duelRow = prefab(DuelRow, f => (
  <Sprite bind={f.ground} picture={art.rowGround(false)} {...ROW}>
    <Nested of={duelHalf('left')} name="Left" bind={f.own} left={10} />
    <Nested of={placeMark} bind={f.mark} />
    <Nested of={duelHalf('right')} name="Right" bind={f.opposing} right={10} />
    <Text
      name="Vacant"
      bindNode={f.vacant}
      active={false}
      text="#guild.duel.vacant"
      size="small"
      tone="light"
      opacity={170}
      x={-160}
    />
    <Text name="Missing" bindNode={f.nullNode} text="#guild.duel.missing" size="small" tone="faint" x={160} />
  </Sprite>
));
