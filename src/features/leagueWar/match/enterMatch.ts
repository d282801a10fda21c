import { dal } from '#core/dal';
import { EWindowType } from '#enums';
import { openAfter } from '#ui/kit/nav/openAfter';
import { WindowKit } from '#ui/kit/WindowKit';

/** Asks for the running match, and opens the war screen once it has come. A refusal opens nothing. */
export const enterMatch = (onOpened?: () => void): Promise<void> =>
  openAfter(
    () => dal.league.onApplyLeagueHegemonyStageInfoRequest(),
    dal.league.evtLeagueInfoUpdte,
    () => WindowKit.instance.OpenWindow(EWindowType.SLG_MAIN, undefined, onOpened),
  );
