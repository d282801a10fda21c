/*
 * Plays the war map against the test server, from taps and marches to captures, a reconnect and
 * the camera. A test enters through onTheMap, changes the match either by the client's own
 * requests or directly on the server with inWar, lets time pass with turn, and then compares the
 * drawn nodes with the client's data. The server's road and capture helpers supply the expected
 * routes, so the client's search is checked against them.
 */
import { expect, test } from 'vitest';
import { elements } from '#config/elements';
import { dal } from '#core/dal';
import { Locale } from '#core/text/Locale';
import { inMilliseconds, SECOND } from '#core/time/units';
import { distance, engine, Sprite } from '#engine';
import { EFormationType } from '#enums';
import { capture, handOver } from '#server/features/leagueWar/match/captures';
import { field } from '#server/features/leagueWar/match/field';
import { hasten, march } from '#server/features/leagueWar/match/marches';
import { foesOf } from '#server/features/leagueWar/match/testing';
import { toThings } from '#server/owned/things';
import { find, isVisible, text, touch, turn } from '#testing';
import { give } from '#testing/owned';
import { press } from '#testing/play';
import { toasts } from '#testing/popups';
import { until } from '#testing/until';
import { tileKey } from '../map/cells/tiles';
import { OWN_LINK_COLOR } from '../match/leagueColors';
import { CalculateMoveCostTime } from '../match/SlgMapUitls';
import { onTheMap } from '../testing/onTheMap';
import { openWarMap, tapBuilding, warScene } from './testing';

/**
 * One tint for each marked road cell, so the length of the list tells how many cells are marked.
 */
const linkTints = () =>
  warScene()
    .links.node.getComponentsInChildren(Sprite)
    .map(({ tint }) => tint);

test('a tap finds a route that the server takes; the army flies along its line, and on from there when hastened', async () => {
  const { player, inWar, camp, farm } = await onTheMap();
  const { league } = dal;
  give(player, ...inWar(war => toThings(elements(war.rules, 'moveItem'))));
  await tapBuilding(turn, farm.id);
  const path = league.move.currentAstarNode;
  expect([path[0], path.at(-1)]).toEqual([camp.cell, farm.cell]);
  expect(league.move.moveCostTime).toBe(CalculateMoveCostTime(path.length));
  // The two ends get no step mark: a path of six cells shows four.
  expect(find('Steps').children).toHaveLength(path.length - 2);
  expect(league.battlefield?.buildIngMapsData.has(farm.id)).toBe(true);

  league.move.onApplyLeagueHegemonyStageMoveRequest(farm.id, path);
  await turn(0.1);
  const army = find(`March_${player.id} Army`);
  const wayLeft = () => distance(army.worldPosition, find(`Building_${farm.id}`).worldPosition);
  const start = warScene().tileMap.node.toWorld(warScene().land!.middleOf(camp.cell));
  // A tenth of a second has passed, so the army may have left its start by a hair.
  expect(distance(army.worldPosition, start)).toBeLessThan(2);
  expect(isVisible('OwnArmy')).toBe(false);
  const whole = wayLeft();
  // The tenth already spent is taken off, which lands on half time. The eased motion is at exactly
  // half the way there, since smoothstep of 0.5 is 0.5.
  await turn(inMilliseconds(league.move.moveCostTime) / SECOND / 2 - 0.1);
  expect(wayLeft() / whole).toBeCloseTo(0.5, 1);

  league.move.onApplyLeagueHegemonyStageFastMovingRequest();
  await turn(0.1);
  // Hastening changes the pace but must not make the army jump.
  expect(wayLeft() / whole).toBeCloseTo(0.5, 1);
  // A quarter of the cost and one second more must be enough for the hastened army to arrive.
  await turn(inMilliseconds(league.move.moveCostTime) / SECOND / 4 + 1);
  expect([army.isValid, isVisible('OwnArmy')]).toEqual([false, true]);
  expect([league.move.currentAstarNode, league.move.moveCostTime]).toEqual([[], 0]);
});

test('a march that is under way when the map opens is drawn where it has got to, hastened or not', async () => {
  const { player, inWar, camp, farm } = await onTheMap();
  // The army hangs at minus the remaining length below its line's node, so the negated y is the
  // way left.
  const wayLeft = () => -find(`March_${player.id} Army`).y;
  const comeBack = async () => {
    await press('SlgMainWindow BtnClose');
    await openWarMap(turn);
  };
  const { path } = field().road(camp, farm);
  // Started on the server and not by a tap, so the client learns of the march from outside.
  inWar(war => march(war, war.army(player.id)!, farm, path));
  await turn(0.1);
  const whole = wayLeft();
  await turn(inMilliseconds(CalculateMoveCostTime(path.length)) / SECOND / 2);
  for (const isHastened of [false, true]) {
    if (isHastened) inWar(war => hasten(war, war.army(player.id)!));
    await turn(0.1);
    const before = wayLeft();
    await comeBack();
    // The reopened map must neither set the army back nor start it anew: with a whole way of 600,
    // less than 300 may be left, and less than before closing.
    expect(wayLeft()).toBeLessThan(Math.min(before, whole / 2));
  }
});

test('a capture colours the building and its road, and opens the gate for the route that is shown', async () => {
  const { player, inWar, camp, farm } = await onTheMap();
  // A site whose road from the camp stops first at the farm, so that the farm bars the way until
  // it is captured.
  const behind = field().sites.find(
    site =>
      field()
        .road(camp, site)
        .stops.map(({ id }) => id)
        .join() === `${farm.id},${site.id}`,
  )!;
  await tapBuilding(turn, behind.id);
  expect([dal.league.move.currentAstarNode, linkTints()]).toEqual([[], []]);

  inWar(war => capture(war, war.army(player.id)!, farm));
  await turn(0.1);
  expect(dal.league.move.currentAstarNode.map(tileKey)).toContain(farm.index);
  // Each cell of the road but the camp's own is marked, in the own colour.
  expect(linkTints()).toEqual(
    field()
      .road(camp, farm)
      .path.slice(1)
      .map(() => OWN_LINK_COLOR),
  );

  // Out of sight it changes hands again, and is right when it comes back into view.
  warScene().cameraController.field.lookAt({ x: 0, y: 9999 });
  await turn(0.1);
  expect(isVisible(`Plate_${farm.id}`)).toBe(false);
  const taker = inWar(war => {
    const [foe] = foesOf(player);
    capture(war, foe, farm);
    return war.partyOf(foe).name;
  });
  warScene().panTo(farm.cell);
  await turn(1);
  expect(text(`Plate_${farm.id}`)).toContain(taker);
  // A road needs both its ends in one league, so losing the farm removes it.
  expect(linkTints()).toEqual([]);
});

test('what has happened while the line was down is on the map after the reconnect', async () => {
  const { player, server, inWar, farm } = await onTheMap();
  warScene().panTo(farm.cell);
  await turn(1);
  server.cutConnections();
  // Happens while the client is cut off, so only the reconnect can bring the news.
  inWar(war => handOver(war, farm, war.army(player.id)!.guildId));
  await until(() => linkTints().length > 0);
  expect(text(`Plate_${farm.id}`)).toContain(dal.guild.myGuildInfo!.name);
});

test("taps do nothing before the start, and not on a rival's main building in the safe time", async () => {
  // Enters five seconds before the start. The first tap falls in that time, the second after
  // startGameTime has become 0.
  const { player, inWar, farm } = await onTheMap({ secondsIn: -5 });
  await tapBuilding(turn, farm.id);
  await until(() => dal.league.battlefield?.startGameTime === 0);
  const rivalCamp = inWar(() => foesOf(player)[0].at);
  await tapBuilding(turn, rivalCamp);
  expect([toasts(), isVisible(`Building_${rivalCamp} Ward`)]).toEqual([Locale('slg.safe.notclick'), true]);
  // Checked after both taps: neither has chosen a building or left one marked.
  expect([dal.league.move.currentClickBuild, dal.league.battlefield?.buildIngMapsData.size]).toEqual([undefined, 0]);
});

test('without a line-up a tap on a building asks for one', async () => {
  const { farm } = await onTheMap({ hasLineUp: false });
  await tapBuilding(turn, farm.id);
  expect(isVisible('FormationWindow BtnSave')).toBe(true);
  expect(dal.battle.battleCreateInfo?.formationTypeList).toEqual([EFormationType.SLG]);
});

test('a knocked-out guild may look at buildings, and is neither asked for a line-up nor sent marching', async () => {
  const { player, inWar, camp, farm } = await onTheMap();
  // Losing the camp is what knocks the guild out.
  inWar(war => capture(war, foesOf(player)[0], camp));
  await tapBuilding(turn, farm.id);
  expect(isVisible('Map OwnArmy')).toBe(false);
  await press('BtnSpeed');
  expect(toasts()).toContain(Locale('slg.out.nogoto'));
  // Saving a line-up would otherwise lead on to the battle message, which a knocked-out guild must
  // not see.
  dal.role.lineUps.evtFormationSave.trigger();
  await turn(0.5);
  expect(toasts()).not.toContain(Locale('slg.formation.beginBattle'));
});

test('a drag to either side is no tap; the view comes back to the army, and keeps its zoom for the next visit', async () => {
  const { camp } = await onTheMap();
  const { cameraController: camera, land } = warScene();
  for (const across of [-200, 200]) {
    const { x, y } = find(`Building_${camp.id}`).worldPosition;
    const before = camera.field.center.x;
    touch(x, y, across, 0);
    await turn(2);
    // The map follows the finger, so the camera's centre goes the other way: a drag to the right
    // lowers its x.
    expect(Math.sign(before - camera.field.center.x)).toBe(Math.sign(across));
    dal.league.evtOnClickMapPosEvent.trigger();
    await turn(1);
    expect(distance(camera.field.center, land!.middleOf(camp.cell))).toBeLessThan(1);
  }
  expect(dal.league.move.currentClickBuild).toBeUndefined();

  const { x, y } = find(`Building_${camp.id}`).worldPosition;
  // Far more turns than needed, so that the zoom runs into its lower limit of 0.5.
  for (let turns = 0; turns < 30; turns++) engine.input.wheel(x, y, -120);
  await turn(0.1);
  expect([camera.zoomRatio, dal.league.lastZoomScale]).toEqual([0.5, 0.5]);
});
