import { settle, turn } from '#browser/gallery/turn';
import { remains } from '#testing/remains';
import { playRounds, stuck } from '#testing/routine';
import { drawWhole, startAnew } from './startAnew';

/** Seconds after which toasts and flying rewards are gone. */
const CALM = 5;

const { renderer } = await startAnew(stuck);

/** Draws whenever the player looks. */
async function turnAndDraw(seconds: number): Promise<void> {
  await turn(seconds);
  renderer.draw();
  await settle();
}

/** What is left after some rounds, once the pictures that nobody shows have been freed. */
async function play(rounds: number) {
  await playRounds(turnAndDraw, rounds);
  await turn(CALM);
  await drawWhole(renderer);
  renderer.freeUnused();
  return { nodes: remains().nodes.length, pictures: renderer.pictureCount, textures: renderer.textureCount };
}

Object.assign(window, { bench: { play } });
