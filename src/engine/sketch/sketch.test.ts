/*
 * Checks both halves of the SVG sketch reader: how far the points of a path reach, and that
 * readSketch throws NotSketchable for a document it cannot draw faithfully. The bodies are wrapped
 * in a 100 by 100 document read at 100 by 100 pixels, so units and pixels agree.
 */
import { expect, test } from 'vitest';
import { around } from '../scene/geometry';
import { pathPoints } from './pathPoints';
import { readSketch } from './readSketch';
import { NotSketchable } from './Sketch';

// That a sketch looks like its document is seen in a browser: e2e/renderer.test.ts.

const read = (body: string) => readSketch(`<svg width="100" height="100">${body}</svg>`, { width: 100, height: 100 });

test.each([
  ['m10 10 20 0v5h-25z', [5, 10, 25, 5]],
  ['M0 0Q10 20 20 0T40 0', [0, -10, 40, 20]],
  ['M0 0C0 40 20 40 20 0s20-40 20 0', [0, -30, 40, 60]],
  ['M0 0a10 10 0 0120 0', [0, -10, 20, 10]],
  ['M0 0A10 10 0 1 0 10 10', [-10, 0, 20, 20]],
  ['M0 0a1 2 0 0 0 20 0', [0, 0, 20, 20]],
  ['M5 5h10zl-1e1-.5e1', [-5, 0, 20, 5]],
])('how far %s reaches', (path, box) => {
  const { x, y, width, height } = around(pathPoints(path));
  // Zero digits let a value be off by less than 0.5, because the peak of a curve may lie between
  // two of its sampled points.
  expect([x, y, width, height]).toEqual(box.map(value => expect.closeTo(value, 0)));
});

// These fail at different stages: lettering stops the tag pattern early, while the unclosed group
// makes the closing svg tag a stray end.
test.each([
  '<text x="1">道</text>',
  '<image href="a.png"/>',
  '<path d="M0 0h9" style="stroke:red"/>',
  '<circle r="50%"/>',
  '<circle r="5" fill="currentColor"/>',
  '<circle r="5" fill="url(#missing)"/>',
  '<circle r="5" r="6"/>',
  '<g><circle r="5"/>',
  '<filter id="f"><feTurbulence/></filter><circle r="5" filter="url(#f)"/>',
  '<mask id="m"><circle r="5" fill="#888"/></mask><circle r="5" mask="url(#m)"/>',
])('what it does not know is left to the browser, not left out: %s', body => {
  expect(() => read(body)).toThrow(NotSketchable);
});
