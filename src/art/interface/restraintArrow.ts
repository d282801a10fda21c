import type { Drawing } from '#engine';
import { campLook } from '../camps';
import { css, document, linear, path } from '../svg';

/** A brush stroke that bows upwards and points to the right, in the colour of the camp that it leaves. */
export function restraintArrow(camp: number): Drawing {
  const { light, base, deep } = campLook(camp);
  return document(
    140,
    56,
    `<defs>${linear('a', [light, base, base], 'x2="1" y2="0"')}</defs>` +
      path(
        'M4 40Q52 10 106 22L110 9L136 40L96 47L101 35Q54 23 4 40z',
        `fill="url(#a)" stroke="${css(deep)}" stroke-width="2" stroke-linejoin="round"`,
      ),
  );
}
