import { chances } from '#art/chance';
import { display, run } from '#browser/display';
import { onTestsDay } from '#browser/gallery/onTestsDay';
import { mapOf } from '#content/ids';
import { dal } from '#core/dal';
import { UserDefault } from '#core/storage/UserDefault';
import { UIRoot } from '#core/UIRoot';
import { Engine, engine, runEngine } from '#engine';
import { BrowserPlatform } from '#engine/platform/browser/BrowserPlatform';
import { MemoryStorage } from '#engine/platform/memory/MemoryPlatform';
import type { NodeView } from '#engine/render/NodeView';
import { galleryWorld } from '#gallery/galleryWorld';
import { noteMap } from '#stage/map';
import { drawNextFight } from '#stage/tab/drawNextFight';
import { LiLianPanel } from '#stage/tab/LiLianPanel';
import { isVisible, tap } from '#testing/hands';
import { startPlaying } from '#testing/logIn';
import { WindowKit } from '#ui/kit/WindowKit';
import { FRAME_MARK, markWorkOf } from './marks';

/** Seconds between two looks, and after which no more pictures are expected. */
const LOOK = 0.05;
const CALM = 1;
/** Until a window has closed, or a place on the way has come to rest. */
const REST = 3;
const CHAPTER = mapOf(9);
const SEED = 11;

const pass = (seconds: number) => new Promise<void>(resolve => setTimeout(resolve, seconds * 1000));

/** Makes frames come this many milliseconds apart, as on a weak GPU. The thread rests in between. */
function stretchFrames(length: number): void {
  const nextFrame = window.requestAnimationFrame.bind(window);
  const frameAt = (time: number) => Math.floor(time / length);
  window.requestAnimationFrame = call => {
    const last = frameAt(performance.now());
    const look = (now: number): unknown => (frameAt(now) > last ? call(now) : nextFrame(look));
    return nextFrame(look);
  };
}

const isBlank = ({ visible, pictures, children }: NodeView): boolean =>
  visible &&
  ([...(pictures ?? [])].some(picture => !engine.assets.makeReady(picture)) ||
    children.some(child => isBlank(child as NodeView)));

/** The milliseconds until a screen is there and none of its pictures is blank any more. */
async function untilWhole(isThere: () => boolean): Promise<number> {
  const start = performance.now();
  let last = start;
  while (performance.now() - last < CALM * 1000) {
    await pass(LOOK);
    if (!isThere() || isBlank(engine.stage.root.view as NodeView)) last = performance.now();
  }
  return last - start;
}

function afterTap(name: string, isThere: () => boolean): Promise<number> {
  tap(name);
  return untilWhole(isThere);
}

async function close(): Promise<void> {
  WindowKit.instance.CloseAll();
  await pass(REST);
}

// Keep the campaign's tab from drawing the next fight's roles ahead: that would begin at another moment in each run.
Object.assign(LiLianPanel.prototype, { start() {} });

/** A player's first minute. Call these in their order: what one screen has loaded, the next one finds. */
const bench = {
  /** From the tap that leads into the game. */
  async main(frameLength: number): Promise<number> {
    if (frameLength > 0) stretchFrames(frameLength);
    const platform = onTestsDay(new BrowserPlatform(document.getElementById('game')!));
    runEngine(new Engine(Object.assign(platform, { storage: new MemoryStorage() })));
    const renderer = await display(engine, platform);
    // Filling the pixels would take longer than the frames that are to be measured.
    renderer.canvas.style.visibility = 'hidden';
    const gl = renderer.canvas.getContext('webgl2')!;
    gl.enable(gl.RASTERIZER_DISCARD);
    run(engine, renderer, platform.screen);
    const mark = () => {
      performance.mark(FRAME_MARK);
      requestAnimationFrame(mark);
    };
    mark();

    // The device knows where the player was last.
    noteMap(mapOf(10));
    const playing = startPlaying(pass, {
      world: galleryWorld,
      prepare({ server }) {
        server.random = chances(SEED);
        markWorkOf(server);
      },
    });
    while (!isVisible('BtnStart')) await pass(LOOK);
    while (!UIRoot.instance.isLoading) await pass(LOOK);
    const time = await untilWhole(() => isVisible('MenuFrame') && !UIRoot.instance.isLoading);
    await playing;
    return time;
  },
  /** Opens the bag while the roles of the next fight are drawn ahead. */
  async bag(): Promise<number> {
    void drawNextFight();
    while (!engine.pending.names.some(name => name.startsWith('skeleton'))) await pass(LOOK / 5);
    return afterTap('Side_BAG', () => isVisible('BagWindow'));
  },
  async roles(): Promise<number> {
    await close();
    return afterTap('Tab_ROLE', () => isVisible('RoleWindow'));
  },
  /** Draws ten roles, and shows all their cards at once. */
  async draw(): Promise<number> {
    UserDefault.setBooleanForKey('isSkipSummon', true);
    for (const name of ['Tab_DONG_TIAN', 'Unit_ZHAO_MU']) {
      tap(name);
      await pass(REST);
    }
    return afterTap('BtnTen', () => isVisible('RecruitAwardWindow'));
  },
  async chapter(): Promise<number> {
    await close();
    tap('Tab_LI_LIAN');
    await pass(REST);
    dal.stageMap.travelTo(CHAPTER);
    return untilWhole(() => dal.stageMap.mapData?.mapId === CHAPTER);
  },
};

Object.assign(window, { bench });
