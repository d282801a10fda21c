import { color } from '#art/theme';
import {
  Box,
  Button,
  Column,
  Component,
  clamp,
  type Label,
  Nested,
  type Node,
  type NodeProps,
  prefab,
  type Ref,
  Shapes,
  Sprite,
} from '#engine';
import { EWindowType } from '#enums';
import { outlined, Text, Title } from '#ui/kit/look';
import { WindowKit } from '#ui/kit/WindowKit';
import { type BannerView, GuildBanner } from '../hall/banner/BannerView';
import { art, type SideName, scoreColor } from './art';

const LENGTH = 515;
const BANNER = { width: 64, height: 80 };
const TEXT_WIDTH = 200;
const PLATE = { kind: 'box', radius: 12, fill: color.nightDeep, fillOpacity: 0.72 } as const;

export interface Duelist {
  readonly guildId: number;
  readonly name: string;
  readonly bannerId: string;
  readonly score: number;
  /** A small line below the score. */
  readonly note?: string;
}

/** The length of the own half; neither half gets shorter than `least`. */
export function ownLength(own: number, opposing: number, least: number): number {
  if (own + opposing === 0) return LENGTH / 2;
  return clamp((LENGTH * own) / (own + opposing), least, LENGTH - least);
}

/** A guild at its end of the bar. A tap on the banner opens its card. */
class DuelEnd extends Component {
  flag!: Button;
  banner!: BannerView;
  nameLabel!: Label;
  scoreLabel!: Label;
  noteLabel!: Label;

  show(guild: Duelist | undefined): void {
    this.flag.node.active = guild !== undefined;
    this.nameLabel.text = guild?.name ?? '';
    this.scoreLabel.text = String(guild?.score ?? 0);
    this.noteLabel.text = guild?.note ?? '';
    this.noteLabel.node.active = guild?.note !== undefined;
    if (!guild) return;
    const card = { guildId: guild.guildId, showApply: true, isList: false };
    this.banner.show(guild.bannerId);
    this.flag.onClick = () => WindowKit.instance.OpenWindow(EWindowType.ZONGMEN_APPLYJOIN, card);
  }
}

const duelEnd = (side: SideName) => {
  const line = { ...outlined, width: TEXT_WIDTH, align: side, overflow: 'shrink' } as const;
  return prefab(DuelEnd, f => (
    <Box width={BANNER.width + TEXT_WIDTH + 8} height={BANNER.height}>
      <Button name="Flag" bind={f.flag} {...BANNER} {...{ [side]: 0 }}>
        <GuildBanner bind={f.banner} size={BANNER.height} />
      </Button>
      <Column centerY={0} {...{ [side]: BANNER.width + 8 }}>
        <Title name="Name" bind={f.nameLabel} size="body" tone="white" height={30} {...line} />
        <Text name="Score" bind={f.scoreLabel} color={scoreColor[side]} bold={true} height={28} {...line} />
        <Text name="Note" bind={f.noteLabel} size="tiny" tone="light" height={22} {...line} />
      </Column>
    </Box>
  ));
};

/** The scores of two guilds as a tug of war, the own one at the left. */
export class DuelBarView extends Component {
  least = 70;
  own!: DuelEnd;
  opposing!: DuelEnd;
  leftBar!: Node;
  rightBar!: Node;
  fightNode!: Node;
  qMark!: Node;

  show(own: Duelist, opponent?: Duelist): void {
    const length = ownLength(own.score, opponent?.score ?? 0, this.least);
    this.own.show(own);
    this.opposing.show(opponent);
    this.qMark.active = !opponent;
    this.leftBar.width = length;
    this.rightBar.width = LENGTH - length;
    this.fightNode.x = length - LENGTH / 2;
  }
}

/** 584 × 120. `least` is where the bar stops at either end. */
export const DuelBar = ({ least = 70, ...props }: NodeProps & { least?: number; bind?: Ref<DuelBarView> }) => {
  const layout = prefab(
    DuelBarView,
    f => (
      <Box width={584} height={120}>
        <Shapes left={-8} right={-8} top={-4} bottom={-2} shapes={[PLATE]} />
        <Nested of={duelEnd('left')} name="Left" bind={f.own} left={0} top={0} />
        <Nested of={duelEnd('right')} name="Right" bind={f.opposing} right={0} top={0} />
        <Sprite name="NoOpponent" bindNode={f.qMark} picture={art.blankFlag()} right={0} top={0} active={false}>
          <Title text="?" color={color.paperDeep} y={3} />
        </Sprite>
        <Sprite picture={art.barFrame()} width={LENGTH + 10} height={32} centerX={0} bottom={4}>
          <Sprite bindNode={f.leftBar} picture={art.barHalf('left')} width={LENGTH / 2} height={22} left={5} />
          <Sprite bindNode={f.rightBar} picture={art.barHalf('right')} width={LENGTH / 2} height={22} right={5} />
          <Sprite name="Clash" bindNode={f.fightNode} picture={art.clash()} width={60} height={60} />
        </Sprite>
      </Box>
    ),
    { least },
  );
  return <Nested of={layout} name="Duel" {...props} />;
};
