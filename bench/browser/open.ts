import { engine } from '#engine';
import { DRAW_BUDGET } from '#engine/render/Renderer';
import { EWindowType } from '#enums';
import { type Entry, loadCatalogue } from '#gallery/catalogue';
import { takeSteps, viewingTime } from '#gallery/show';
import type { GameServer } from '#server/frame/GameServer';
import { startAnew } from './startAnew';

const FRAME = 1 / 60;
/** What `frameTimes` looks for. */
const FRAME_MARK = 'frame';
const SERVER_MARKS = ['server begins', 'server ends'];

const TABS = ['DONG_TIAN', 'XIU_XING', 'ROLE'].map(tab => ({ name: `Tab_${tab}`, file: '', taps: [`Tab_${tab}`] }));
const { entries } = await loadCatalogue();
const screens: readonly Entry[] = [...entries.filter(({ name }) => name in EWindowType), ...TABS];

/** The server runs in the page only here, and fights whole battles: its work is no part of a player's frames. */
function markWorkOf(server: GameServer): void {
  const run = server.run.bind(server);
  server.run = work => {
    performance.mark(SERVER_MARKS[0]);
    try {
      return run(work);
    } finally {
      performance.mark(SERVER_MARKS[1]);
    }
  };
}

/** Logs in for a screen; gives the call that opens it, in the browser's own frames, until its pictures are there. */
async function approach(entry: Entry): Promise<() => Promise<void>> {
  const { renderer, server } = await startAnew(entry);
  markWorkOf(server);
  entry.makeUp?.();
  async function frame(): Promise<void> {
    await new Promise(requestAnimationFrame);
    performance.mark(FRAME_MARK);
    engine.frame(FRAME);
    renderer.draw(DRAW_BUDGET);
  }
  async function turn(seconds: number): Promise<void> {
    for (let left = Math.round(seconds / FRAME); left > 0; left--) {
      do await frame();
      while (engine.pending.count > 0);
    }
  }
  return async () => {
    performance.mark(FRAME_MARK);
    await takeSteps(entry, turn);
    await turn(viewingTime(entry) / 2);
    performance.mark(FRAME_MARK);
  };
}

const bench = {
  names: screens.map(({ name }) => name),
  open: async () => {},
  async approach(index: number) {
    bench.open = await approach(screens[index]);
  },
};

Object.assign(window, { bench });
