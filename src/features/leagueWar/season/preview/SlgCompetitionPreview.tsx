import { color, space } from '#art/theme';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { Box, Column, type Label, Nested, type Node, prefab, Row, Shapes, Sprite, whole } from '#engine';
import { type BannerView, GuildBanner } from '#features/guild/hall/banner/BannerView';
import { CostRow, Tag, Text, Title } from '#ui/kit/look';
import { TabPanelComp } from '#ui/kit/tab';
import { leagueName } from '../../match/leagueName';
import { art } from '../art';
import { type WeekColumn, weekColumn } from './WeekColumn';

/** Above the champion's plate, the hall and its hosts are seen. */
const HALL = 362;
/** The weeks stand on both sides of a trunk, which leads up to the monthly match. */
const TRUNK = 28;
const STROKE = 6;
const gilt = [{ kind: 'box', radius: STROKE / 2, fill: color.goldLight }] as const;

/** Joins a week to the trunk: from the week's middle down by `quarters` of the height, then across. */
const BracketLine = ({ quarters, isLeft }: { quarters: number; isLeft: boolean }) => (
  <Column {...whole} active={false}>
    <Box grow={quarters}>
      <Shapes width={STROKE} centerX={0} top={-space.small} bottom={0} shapes={gilt} />
      <Shapes
        height={STROKE}
        left={isLeft ? 0 : (TRUNK - STROKE) / 2}
        right={isLeft ? (TRUNK - STROKE) / 2 : 0}
        bottom={0}
        shapes={gilt}
      />
    </Box>
    <Box grow={4 - quarters} />
  </Column>
);

/** The season's bracket: four weeks, and the champion above them. */
export class SlgCompetitionPreview extends TabPanelComp {
  weeks!: Node;
  week: WeekColumn[] = [];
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
    const isKnown = weekContestList.length > 0;
    this.weeks.active = isKnown;
    const nobody = isKnown ? Locale('slg.no.rank') : '';
    for (const [index, column] of this.week.entries()) {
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

export const competitionPreview = prefab(SlgCompetitionPreview, f => {
  const line = (...weeks: readonly number[]) => (
    <Row grow={1} gap={TRUNK} align="stretch">
      {weeks.map(week => (
        <Nested of={weekColumn} name={`Week${week}`} bind={f.week.each} grow={1} />
      ))}
    </Row>
  );
  return (
    <Column {...whole}>
      <Box height={HALL}>
        <CostRow left={0} top={0} height={30} padding={[0, 16, 2, 16]}>
          <Text text="#slg.rank.firtin" size="tiny" tone="white" wrap={false} />
        </CostRow>
      </Box>
      <Row
        name="Champion"
        add={<Sprite picture={art.throne()} />}
        width={460}
        height={96}
        gap={16}
        justify="center"
        padding={[0, 20, 0, 20]}
      >
        <GuildBanner bind={f.banner} size={68} />
        <Title text="#slg.season.champion" size="small" tone="white" wrap={false} />
        <Title bind={f.championLabel} size="heading" tone="light" wrap={false} />
        <Tag bindNode={f.monthFlag} text="#slg.season.undecided" floating={true} centerX={0} top={-14} />
        <Tag
          name="Crowned"
          bindNode={f.championFlag}
          text="#slg.season.crowned"
          floating={true}
          centerX={0}
          top={-14}
        />
      </Row>
      <Box grow={1}>
        <Column bindNode={f.weeks} {...whole} top={space.tight} gap={space.tight}>
          <Box bindNode={f.lines} width={TRUNK} centerX={0} top={0} bottom={0}>
            <BracketLine quarters={1} isLeft={true} />
            <BracketLine quarters={1} isLeft={false} />
            <BracketLine quarters={3} isLeft={true} />
            <BracketLine quarters={3} isLeft={false} />
          </Box>
          {line(1, 2)}
          {line(3, 4)}
        </Column>
      </Box>
    </Column>
  );
});
