import { ServerList } from '#app/http/ServerList';
import { dal } from '#core/dal';
import { UIRoot } from '#core/UIRoot';
import { ERankType, EWindowType, EMenuFrameTabType as Tab } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { newcomer, veteran } from '#server/progress/Progress';
import { MessageFunctionOpen } from '#ui/kit/queue/messages';
import { WindowKit } from '#ui/kit/WindowKit';
import { WarnDialog } from '#ui/people/WarnDialog';
import { Landscape } from './landscapes/Landscape';
import { DownloadButton } from './side/DownloadButton';
import { MenuPanel } from './side/MenuPanel';
import { UnitIcon } from './unitIcon/UnitIcon';

const selecting = (tab: Tab) => () => dal.user.evtMenuCheck.trigger(tab);

/** A tab as it looks when every door and button is there at once, which no state of the sample world brings about. */
export const withEverything = (tab: Tab, scrolledTo?: number) => () => {
  const { mapContent, hub } = UIRoot.instance;
  const openAll = () => {
    for (const door of mapContent.getComponentsInChildren(UnitIcon)) {
      door.functionOpenId = 0;
      door.onModelChange();
    }
    const panel = hub.getComponentInChildren(MenuPanel)!;
    for (const { node } of panel.buttonDict.values()) node.active = true;
    panel.updateArrow();
    if (scrolledTo !== undefined) mapContent.getComponentInChildren(Landscape)?.scrollView.scrollTo(scrolledTo, 0, 0);
  };
  dal.stageMap.onChangGainWaysFinish.once(openAll);
  dal.user.evtMenuCheck.trigger(tab);
};

/** The small signs that come and go. */
const withSigns = () => {
  dal.stageMap.onChangGainWaysFinish.once(() => {
    const panel = UIRoot.instance.hub.getComponentInChildren(MenuPanel)!;
    const download = panel.node.getComponentInChildren(DownloadButton)!;
    for (const node of [panel.autoFight, download.button]) node.active = true;
    const rival = { rankType: ERankType.POWER, name: dal.session.playerInfo?.name ?? '', value: 3 };
    panel.node.getComponentInChildren(WarnDialog)!.showData(rival);
  });
  dal.user.evtMenuCheck.trigger(Tab.DONG_TIAN);
};

const presenting =
  (...ids: number[]) =>
  () => {
    const rows = ids.map(id => dal.tploader.functionOpenTpl.getFunctionOpenTpl(id));
    return WindowKit.instance.OpenWindow(EWindowType.SYSTEMOPEN_WINDOW, new MessageFunctionOpen(rows));
  };

export const exhibits: Exhibits = {
  MainScreen: { taps: [] },
  MainScreenTower: { edition: 'tower', taps: ['Tab_DONG_TIAN'] },
  DwellingOfNewcomer: { as: newcomer, open: selecting(Tab.DONG_TIAN) },
  DwellingSigns: { open: withSigns },
  Dwelling: { as: veteran, open: withEverything(Tab.DONG_TIAN) },
  Cultivation: { as: veteran, open: withEverything(Tab.XIU_XING) },
  Contest: { as: veteran, open: withEverything(Tab.LUN_JIAN) },
  DwellingLeft: { as: veteran, open: withEverything(Tab.DONG_TIAN, 0) },
  DwellingRight: { as: veteran, open: withEverything(Tab.DONG_TIAN, Number.POSITIVE_INFINITY) },
  CultivationLeft: { as: veteran, open: withEverything(Tab.XIU_XING, 0) },
  CultivationRight: { as: veteran, open: withEverything(Tab.XIU_XING, Number.POSITIVE_INFINITY) },
  SERVER_NOTICE: async () => {
    await ServerList.instance.loadServerNotice(dal.session.serverId);
    await WindowKit.instance.OpenWindow(EWindowType.SERVER_NOTICE);
  },
  SYSTEMOPEN_WINDOW: presenting(103, 504),
  SystemOpenMany: presenting(103, 157, 174, 501, 504, 1018, 116, 1020, 3001, 3007, 1005, 1037),
};
