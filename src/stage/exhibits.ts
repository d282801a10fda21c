import { elements } from '#config/elements';
import { mapOf, stageId } from '#content/ids';
import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import type { Exhibits } from '#gallery/Exhibit';
import { claimChests } from '#server/features/stage/chests';
import { newcomer, traveller } from '#server/progress/Progress';
import { WindowKit } from '#ui/kit/WindowKit';
import { ActionEventInfo, CHAT_ACTION } from './map';
import { StageMapChatBinder } from './talk/StageMapChatBinder';

/** The first so many lines of the next stage's talk, without the walk before it. */
const talking = (count: number) => () => {
  const { stageMap, fight, tploader } = dal;
  const event = tploader.mapEventTpl.getMapEventByMapIdEventID(stageMap.currentMapId, fight.nextStageId);
  const lines = elements(event, 'funcDesc').filter(text => text.startsWith(CHAT_ACTION));
  const [first, ...more] = lines.map(text => ({ data: new ActionEventInfo(text), chatEndBackCall() {}, all: [] }));
  stageMap.battleBeginChatEvent.trigger();
  const chat = StageMapChatBinder.open(first);
  for (const page of more.slice(0, count - 1)) chat.updatePageView(page);
};

const firstChapterEnd = stageId(1, 5);

export const exhibits: Exhibits = {
  Campaign: { taps: [] },
  CampaignOfNewcomer: { as: newcomer, taps: [] },
  CampaignOfTraveller: { as: traveller, taps: [] },
  CampaignAtTheGate: {
    as: { ...traveller, stage: firstChapterEnd },
    prepare: player => claimChests(player, [firstChapterEnd]),
    open: () => dal.stageMap.travelTo(mapOf(1)),
  },
  CampaignStory: { as: newcomer, taps: ['BtnBattle'] },
  StageTalk: { as: newcomer, open: talking(4) },
  StageTalkChoice: { as: newcomer, open: talking(5), taps: ['BtnNext'] },
  STAGEMAPLEVEL: { as: traveller, open: () => WindowKit.instance.OpenWindow(EWindowType.STAGEMAPLEVEL, mapOf(3)) },
};
