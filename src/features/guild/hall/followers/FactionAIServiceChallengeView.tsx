import { dal } from '#core/dal';
import { Box, type Node, prefab, Row, whole } from '#engine';
import type { GuildFighterInfo } from '#protocol/guild';
import { guideSpot } from '#ui/guide/index';
import { ListView } from '#ui/kit/list';
import { DarkStrip, FullWindow, restOf, SecondaryButton, Text } from '#ui/kit/look';
import { yardArt } from '../art/yards';
import { MemberWindow } from '../SideWindow';
import { FactionAIServiceChallengeItems, fighterItem } from './FactionAIServiceChallengeItems';

/** The guest house, whose lodgers join the guild of whoever beats them. */
export class FactionAIServiceChallengeView extends MemberWindow {
  listView!: ListView<GuildFighterInfo>;
  nobody!: Node;

  protected override onLoad(): void {
    super.onLoad();
    this.listen(dal.guild.evtGuildFollowRefreshEvent, this.showFighters);
    guideSpot(this, 'followerChallenge', () => this.firstRow?.challengeBtn.node);
    dal.guild.getGuildFollowersFightersReq();
  }

  onClick_BtnRefresh(): void {
    dal.guild.getGuildRefreshFightReq();
  }

  private get firstRow(): FactionAIServiceChallengeItems | undefined {
    return this.listView.getCellItem(0)?.getComponent(FactionAIServiceChallengeItems) ?? undefined;
  }

  private showFighters(fighters: readonly GuildFighterInfo[]): void {
    this.listView.InitWithNum(fighters.length, fighters);
    this.nobody.active = fighters.length === 0;
  }
}

export default prefab(FactionAIServiceChallengeView, f => (
  <FullWindow title="#guild.followers.title" background={yardArt.inn()} padding={[230, 28, 28, 28]}>
    <Row justify="center">
      <DarkStrip text="#guild.followers.hint" />
    </Row>
    <Box grow={1}>
      <ListView
        name="Fighters"
        bind={f.listView}
        m_CellGameObject={fighterItem}
        m_Rest={restOf(yardArt.feet)}
        m_Spacing={6}
        {...whole}
      />
      <Text bindNode={f.nobody} text="#guild.followers.none" tone="light" wrap={false} active={false} />
    </Box>
    <Row justify="center">
      <SecondaryButton name="BtnRefresh" text="#guild.followers.refresh" />
    </Row>
  </FullWindow>
));
