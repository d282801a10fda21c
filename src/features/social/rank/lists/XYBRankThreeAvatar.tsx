import { piece } from '#art/pieces';
import { color, textSize } from '#art/theme';
import { PathConfig } from '#core/PathConfig';
import {
  Box,
  Component,
  type Label,
  Nested,
  type Node,
  type NodeProps,
  prefab,
  type Ref,
  RichText,
  Row,
  Sprite,
} from '#engine';
import { ERankType } from '#enums';
import type { RankV2Entry } from '#protocol/rankV2';
import { Text } from '#ui/kit/look';
import { type PlayerFigure, playerFigure } from '#ui/people/PlayerFigure';
import { type PlayerHead, playerHead } from '#ui/people/PlayerHead';
import { shownName } from '#ui/people/shownName';
import { art } from '../art';
import { rankItemText } from '../rankTexts';

const WITHOUT_POWER_FLAG = [ERankType.CAMPAIGN, ERankType.CLIMB, ERankType.ENDLESS_TOWER];

/** One of the first three: the figure of the portrait on a stand. */
export class XYBRankThreeAvatar extends Component {
  roleSpine!: PlayerFigure;
  playerName!: Label;
  powerText!: RichText;
  head!: PlayerHead;
  powerFlag!: Node;
  emptyFlag!: Node;
  private _shownIcon: number | undefined;

  show(type: ERankType, entry: RankV2Entry | undefined): void {
    const player = entry?.info?.player;
    this.head.showWithCard(player);
    this.head.node.active = entry !== undefined;
    this.emptyFlag.active = !entry;
    this.powerFlag.active = entry !== undefined && !WITHOUT_POWER_FLAG.includes(type);
    this.playerName.text = shownName(player);
    this.powerText.text = entry ? rankItemText(type, entry.value, entry.info, { top3UI: true }) : '';
    // A figure that stays is not loaded again while further pages come.
    if (player?.useIcon !== this._shownIcon) this.roleSpine.show(player);
    this._shownIcon = player?.useIcon;
  }
}

const PODIUM_HEIGHT = 320;

function placeOnPodium(place: number) {
  const top = 138 - 18 * place;
  return prefab(XYBRankThreeAvatar, f => (
    <Box width={184} height={PODIUM_HEIGHT}>
      <Sprite picture={art.stand(place)} centerX={0} bottom={0} />
      <Nested of={playerFigure} bind={f.roleSpine} scale={place === 1 ? 0.76 : 0.68} y={top - PODIUM_HEIGHT / 2} />
      <Row
        bindNode={f.emptyFlag}
        active={false}
        centerX={0}
        bottom={top + 30}
        padding={[4, 16, 6, 16]}
        add={<Sprite path={piece.mark.time} />}
      >
        <Text text="#rank.vacant" size="small" tone="light" />
      </Row>
      <Sprite path={PathConfig.Rank_Sprite.setValues(place)} width={44} left={0} bottom={top - 14} />
      <Nested of={playerHead} name="BtnHead" bind={f.head} scale={0.56} x={68} y={top + 16 - PODIUM_HEIGHT / 2} />
      <Text
        bind={f.playerName}
        size="small"
        tone="white"
        bold={true}
        align="center"
        wrap={false}
        overflow="shrink"
        left={14}
        right={14}
        bottom={top / 2 - 4}
        height={24}
      />
      <Row centerX={0} bottom={top / 2 - 28} height={24} gap={4}>
        <Sprite bindNode={f.powerFlag} path={piece.mark.star} width={18} height={18} />
        <RichText bind={f.powerText} fontSize={textSize.small} color={color.goldLight} bold={true} wrap={false} />
      </Row>
    </Box>
  ));
}

/** From the first place to the third: the first one stands in the middle. */
export const PODIUM_XS = [0, -196, 196];

/** `each` takes the places in their order. */
export const Podium = ({ each, ...props }: NodeProps & { each: Ref<XYBRankThreeAvatar> }) => (
  <Box height={PODIUM_HEIGHT} {...props}>
    {PODIUM_XS.map((x, index) => (
      <Nested of={placeOnPodium(index + 1)} name={`Place${index + 1}`} bind={each} x={x} />
    ))}
  </Box>
);

export function showPodium(places: readonly XYBRankThreeAvatar[], type: ERankType, entries: readonly RankV2Entry[]) {
  for (const [index, place] of places.entries()) {
    const entry = entries.find(({ rank }) => rank === index + 1);
    place.show(type, entry);
  }
}
