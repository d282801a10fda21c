import { turn } from '#browser/gallery/turn';
import { dal } from '#core/dal';
import { engine } from '#engine';
import { Changed } from '#engine/scene/Place';
import { EMenuFrameTabType } from '#enums';
import { visitTabs } from '#testing/routine';
import { countDrawing, type Drawing, withCountingShaders } from './countDrawing';
import { openGame } from './openGame';

/** Seconds until a tab has come to rest. */
const CALM = 3;

async function visit(): Promise<Map<EMenuFrameTabType, Drawing>> {
  const draw = await openGame();
  const gl = document.querySelector('canvas')!.getContext('webgl2')!;
  const drawn = new Map<EMenuFrameTabType, Drawing>();
  await visitTabs(async seconds => {
    await turn(Math.max(seconds, CALM));
    draw();
    await engine.pending.settle();
    // Draw with all pixels first: what is drawn once and shown from then on has to be there.
    gl.disable(gl.RASTERIZER_DISCARD);
    for (let i = 0; i < 2; i++) draw();
    engine.stage.root.touch(Changed.look);
    drawn.set(dal.user.menuFrameSelectTabType, countDrawing(gl, draw));
    gl.enable(gl.RASTERIZER_DISCARD);
  });
  return drawn;
}

let visited: ReturnType<typeof visit> | undefined;
/** What each main tab draws in a frame while nothing but ornament moves. */
const drawnTabs = () => (visited ??= withCountingShaders(visit));

const fullest = async (figure: keyof Drawing) =>
  Math.max(...[...(await drawnTabs()).values()].map(drawing => drawing[figure]));

export const screensFilled = () => fullest('screens');
export const drawCalls = () => fullest('calls');
/** The tab full of cards. */
export const rolesDrawCalls = async () => (await drawnTabs()).get(EMenuFrameTabType.ROLE)!.calls;
