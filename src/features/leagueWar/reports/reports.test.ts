/*
 * Goes through the record windows by their buttons, on a map where a siege has been set up and one
 * duel ended.
 */
import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { endDuel } from '#server/features/leagueWar/match/duels';
import { isVisible, tap, text, turn } from '#testing';
import { press } from '#testing/play';
import { toasts } from '#testing/popups';
import { onTheMap } from '../testing/onTheMap';
import { besiege } from '../testing/scenes';

test('a fight without a record is not replayed, and a building’s news does not open the wrong fights', async () => {
  const { player, inWar } = await onTheMap();
  const fellow = inWar(war => {
    const { fellows, defenders } = besiege(war, player);
    // This duel gives the fellow a fight to list, and one whose replay button must answer with the
    // message.
    endDuel(war, fellows[0], defenders[0]);
    return fellows[0];
  });
  await press('BtnBattleReport', 'SlgRecordsWindow 1 BtnDetail');
  expect(text('SlgRecordDetailsWindow 0 Left')).toContain(fellow.card.name);
  await press('SlgRecordDetailsWindow 0 BtnReplay');
  expect(toasts()).toContain(Locale('slg.no.record'));
  await press('SlgRecordDetailsWindow BtnClose');

  tap('SlgRecordsWindow 0 BtnDetail');
  // A building's news arrives while the fights of row 0 are awaited. Were it taken for the answer,
  // the fights loaded for row 1 could open under the wrong player.
  dal.league.reports.evtOnResponseBattleDetailList.trigger({ builds: null, isMove: false });
  await turn(1);
  expect(toasts()).toContain(Locale('slg.no_record_detail9'));
  expect(isVisible('SlgRecordDetailsWindow')).toBe(false);
});
