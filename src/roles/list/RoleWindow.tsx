import { piece } from '#art/pieces';
import { space } from '#art/theme';
import { BundleDefine } from '#core/assets/BundleDefine';
import { dal } from '#core/dal';
import { Box, Column, Fill, prefab } from '#engine';
import { guideSpot } from '#ui/guide';
import { SafeArea } from '#ui/kit/adapt';
import { Scenery } from '#ui/kit/look';
import { TabListComp, tabOfWidth } from '#ui/kit/tab';
import { UIBasePanel } from '#ui/kit/UIBasePanel';
import { rolePanel } from './RolePanel';

const LIST = '1';
const CODEX = '2';

/** The main screen's tab of the roles: those that are owned, and the codex of all. */
export class RoleWindow extends UIBasePanel {
  tabListComp!: TabListComp;

  protected override onLoad(): void {
    super.onLoad();
    const tabs = this.tabListComp;
    tabs.onSelectChangeEvent((key, panel) => panel?.updateView(key, this));
    this.listen(dal.user.evtMenuCheckUpdate, () => {
      if (tabs.selectedKey !== LIST) tabs.selectedKey = LIST;
    });
    guideSpot(this, 'codexTab', () => tabs.selectedKey !== CODEX && tabs.getTabComp(CODEX)?.node);
  }
}

export const roleWindow = prefab(RoleWindow, f => (
  <Fill>
    <Scenery path={piece.background.window} />
    <Fill add={<SafeArea />}>
      <Column left={20} right={20} top={128} bottom={134} gap={space.tight}>
        <TabListComp
          bind={f.tabListComp}
          tabPre={tabOfWidth(298)}
          isShowContent={true}
          selectedKey={LIST}
          items={[
            { key: LIST, text: '#role.tab.list', contentPrefab: rolePanel },
            {
              key: CODEX,
              text: '#role.tab.codex',
              contentPrePath: `${BundleDefine.Role}/RoleBooksPanel`,
              redPointTypeList: ['role-2'],
            },
          ]}
        />
        <Box name="ContentLayer" grow={1} />
      </Column>
    </Fill>
  </Fill>
));
