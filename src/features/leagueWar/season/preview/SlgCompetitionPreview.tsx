import { color } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Fill, type Label, Nested, type Node, prefab, Row, Shapes, Sprite } from '#engine';
import { type BannerView, GuildBanner } from '#features/guild/hall/banner/BannerView';
import { outlined, Tag, Text, Title } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { leagueName } from '../../match/leagueName';
import { art } from '../art';
import { WEEK, WeekColumn, weekColumn } from './WeekColumn';

/** The weeks stand on both sides of a trunk, which leads up to the monthly match. */
const PLACES = [
  { x: -164, y: -60 },
  { x: 164, y: -60 },
  { x: -164, y: -300 },
  { x: 164, y: -300 },
];
const TRUNK_TOP = 116;
const STROKE = 6;

const Stroke = (props: { x: number; y: number; width: number; height: number }) => (
  <Shapes {...props} shapes={[{ kind: 'box', radius: STROKE / 2, fill: color.goldLight }]} />
);

/** From a week to the trunk, and up. */
function BracketLine({ x, y }: { x: number; y: number }) {
  const reach = Math.abs(x) - WEEK.width / 2;
  return (
    <Box width={0} height={0} active={false}>
      <Stroke x={(Math.sign(x) * reach) / 2} y={y} width={reach + STROKE} height={STROKE} />
      <Stroke x={0} y={(y + TRUNK_TOP) / 2} width={STROKE} height={TRUNK_TOP - y} />
    </Box>
  );
}

/** The season's bracket: four weeks, and the champion above them. */
export class SlgCompetitionPreview extends TabPanelComp {
  weeks!: Node;
  lines!: Node;
  monthFlag!: Node;
  championFlag!: Node;
  banner!: BannerView;
  championLabel!: Label;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.leagueHegemony.eventApplyRegisterPreviewContest, this.updateView);
    this.updateView();
  }

  override updateView(): void {
    const { weekContestList, monthInfo, championInfo } = dal.leagueHegemony;
    // Until it has come, nobody knows who is in it.
    this.weeks.active = monthInfo !== null;
    const nobody = monthInfo ? Locale('slg.no.rank') : '';
    for (const [index, column] of this.weeks.getComponentsInChildren(WeekColumn).entries()) {
      const entrants = weekContestList[index]?.rankInfo ?? [];
      column.show(index + 1, entrants);
      this.lines.children[index].active = entrants.length > 0;
    }
    const finalists = monthInfo?.monthContest?.rankInfo;
    this.monthFlag.active = finalists?.length === 0;
    this.championFlag.active = Boolean(finalists?.length);
    this.banner.node.active = championInfo !== null;
    this.banner.show(championInfo?.bannerId ?? '');
    this.championLabel.text = championInfo ? leagueName(championInfo.serverId, championInfo.leagueName) : nobody;
  }
}

export const competitionPreview = prefab(SlgCompetitionPreview, f => (
  <Fill>
    <Sprite picture={art.hall()} y={340} />
    <Box bindNode={f.lines} width={0} height={0}>
      {PLACES.map(place => (
        <BracketLine {...place} />
      ))}
    </Box>
    <Box bindNode={f.weeks} width={0} height={0}>
      {PLACES.map((place, index) => (
        <Nested of={weekColumn} name={`Week${index + 1}`} {...place} />
      ))}
    </Box>
    <Row
      name="Champion"
      add={<Sprite picture={art.throne()} />}
      y={160}
      width={460}
      height={104}
      gap={16}
      justify="center"
      padding={[0, 20, 0, 20]}
    >
      <GuildBanner bind={f.banner} size={72} />
      <Title text="#slg.season.champion" size="small" tone="white" wrap={false} />
      <Title bind={f.championLabel} size="heading" tone="light" wrap={false} />
    </Row>
    <Tag bindNode={f.monthFlag} text="#slg.season.undecided" y={208} />
    <Tag name="Crowned" bindNode={f.championFlag} text="#slg.season.crowned" y={208} />
    <Text text="#slg.rank.firtin" size="small" tone="light" y={-440} {...outlined} />
  </Fill>
));
