import { piece } from '#art/pieces';
import { LocaleFormat } from '#core/text/Locale';
import { Box, Component, prefab, Row, Sprite } from '#engine';
import { TabListComp, tabOfWidth } from '#ui/kit/tab';
import type { BattleCreateInfo } from '../../setup/BattleCreateInfo';

const TAB_WIDTH = 88;
const TAB_GAP = 4;

/** The teams that can be arranged, by their indexes: in some modes not those whose enemies are all beaten. */
export const openTeams = ({ formationTypeList, isLockWinTeam, enemyRoleInfoAllMap }: BattleCreateInfo): number[] =>
  formationTypeList.flatMap((type, index) => (!isLockWinTeam || enemyRoleInfoAllMap.get(type)?.size ? [index] : []));

/** A tab for each team of a battle that has several. A tap only asks for a team: the shown one must be saved first. */
export class TeamTabs extends Component {
  tabs!: TabListComp;

  setUp(setUp: BattleCreateInfo, onTap: (index: number) => void): void {
    const { formationTypeList: types } = setUp;
    const open = openTeams(setUp);
    this.node.active = types.length > 1;
    this.tabs.node.width = types.length * (TAB_WIDTH + TAB_GAP) - TAB_GAP;
    this.tabs.onSelectChangeEvent((key, _panel, isTap) => isTap && onTap(Number(key)));
    this.tabs.items = types.map((_, index) => ({
      key: String(index),
      text: LocaleFormat('formation_team', index + 1),
      onlyClick: true,
      interactable: open.includes(index),
    }));
  }

  select(index: number): void {
    this.tabs.selectedKey = String(index);
  }
}

export const teamTabs = prefab(TeamTabs, f => (
  <Box width={400} height={56}>
    <Row left={0} centerY={0} padding={[6, 12, 4, 12]} add={<Sprite path={piece.row.plain} />}>
      <TabListComp bind={f.tabs} tabPre={tabOfWidth(TAB_WIDTH)} height={56} />
    </Row>
  </Box>
));
