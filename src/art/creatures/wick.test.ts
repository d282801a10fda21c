import { expect, test } from 'vitest';
import { otherRoles } from '#content/stage/monsters';
import { Who } from '#content/stage/scenes';
import { PathConfig } from '#core/PathConfig';
import { startEngine } from '#testing';
import { figure } from '../figures/figure';
import { route } from '../routes';
import { picturesOf } from '../testing/picturesOf';
import { wickPicture } from './wick';

test("the spirit of the wick has the guide's face in talks and on the map, where she is small", async () => {
  startEngine();
  const image = Number(otherRoles.find(({ id }) => id === Who.WICK)?.image);
  const mouth = wickPicture()
    .svg.match(/ d="[^"]+"/g)!
    .at(-1)!;
  for (const template of [PathConfig.Img_Head, PathConfig.Img_roleBust]) {
    expect(await route(template.replace('{0}', String(image))).later?.()).toContain(mouth);
  }
  const { parts } = await figure(image);
  expect((await picturesOf(parts)).map(({ svg }) => svg).join()).toContain(mouth);
  expect(parts[0].scaleY).toBeLessThan(0.6);
});
