/*
 * Plays captures and duels on the server's side of a running war and reads what the player sees of
 * them. The first test follows the marquee from its first line to its last; the second steps the
 * clock through the two kinds of pop-up.
 */
import { expect, test } from 'vitest';
import { dal } from '#core/dal';
import { escapeRichText, RemoveRichTextColorTag } from '#core/text/richText';
import { Label } from '#engine';
import { capture } from '#server/features/leagueWar/match/captures';
import { endDuel } from '#server/features/leagueWar/match/duels';
import { find, isVisible, text, turn } from '#testing';
import { until } from '#testing/until';
import { GREEN, RED } from '../hud/look';
import { onTheMap } from '../testing/onTheMap';
import { besiege } from '../testing/scenes';

const colorOf = (name: string) => find(name).getComponent(Label)!.color;

test('captures cross the marquee in their order, with the right server before a name that marks nothing up', async () => {
  const { player, inWar, farm } = await onTheMap();
  const foe = inWar(war => {
    const { own, fellows, defenders } = besiege(war, player);
    const party = war.partyOf(defenders[0]);
    // Taken before the party gets its new name below, because the first line must still show the
    // old one.
    const known = `[${party.serverId}]${party.name}`;
    capture(war, fellows[0], farm);
    Object.assign(party, { serverId: 77, name: '<b>贼' });
    capture(war, defenders[0], farm);
    capture(war, own, farm);
    return known;
  });
  // The same line is read many times while it crosses. A set keeps one of each, in the order in
  // which they were first seen.
  const lines = new Set<string>();
  await until(() => isVisible('CaptureLine'));
  await until(
    () => !isVisible('CaptureLine'),
    () => lines.add(RemoveRichTextColorTag(text('CaptureLine'))),
  );
  const name = dal.league.buildings.allBuildingDatas.get(farm.id)!.buildingName;
  expect([...lines]).toEqual([
    `捷报！同门从${foe}手中夺下了${name}`,
    `急报！${name}被[77]${escapeRichText('<b>贼')}夺走了`,
    expect.stringMatching(/^捷报！你从/),
  ]);
});

test('in a result the attacker is green, in a streak the own side; streaks wait for each other', async () => {
  const { player, inWar } = await onTheMap();
  inWar(war => {
    const { own, defenders } = besiege(war, player);
    // Two wins beforehand make the two duels below the third and the fourth in a row.
    own.run = 2;
    for (const attacker of defenders.slice(0, 2)) endDuel(war, attacker, own);
  });
  await turn(0.2);
  expect(text('KillPop Winner')).toBe(dal.session.playerInfo?.name);
  // The player wins here as the defender, so the same name is red in the result and green in the
  // streak.
  expect(['KillPop Winner', 'KillPop Loser', 'StreakPop Winner'].map(colorOf)).toEqual([RED, GREEN, GREEN]);
  expect(text('StreakPop')).toContain('3连胜');
  // After 2.2 seconds the first streak has had its two seconds and the second has taken its place;
  // after 4.2 that one is gone too.
  await turn(2);
  expect([isVisible('KillPop'), text('StreakPop')]).toEqual([false, expect.stringContaining('4连胜')]);
  await turn(2);
  expect(isVisible('StreakPop')).toBe(false);
});
