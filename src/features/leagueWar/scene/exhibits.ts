/*
 * Offers three views of the war map to the gallery, each putting the player into a match at a set
 * time before opening it. The hall views also choose the zoom and move the camera.
 */
import { dal } from '#core/dal';
import { engine } from '#engine';
import type { Exhibit, Exhibits } from '#gallery/Exhibit';
import { putInMatch } from '#server/features/leagueWar/match/testing';
import { enterMatch } from '../match/enterMatch';
import { warScene } from './testing';

const MINUTE = 60;

/** The middle of the map, some minutes into a match. */
const theHall = (minutes: number, zoom: number): Exhibit => ({
  prepare: player => putInMatch(player, { secondsIn: minutes * MINUTE }),
  async open() {
    dal.league.lastZoomScale = zoom;
    await enterMatch();
    // The scene must have settled before it can be panned.
    await engine.pending.settle();
    warScene().panTo({ x: 17, y: 28 });
  },
});

export const exhibits: Exhibits = {
  SLG_MAIN: { prepare: player => putInMatch(player, { secondsIn: 70 }), open: () => enterMatch() },
  WarMapHall: theHall(14, 1.2),
  WarMapFromAfar: theHall(20, 0.5),
};
