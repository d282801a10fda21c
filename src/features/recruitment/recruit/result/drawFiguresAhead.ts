import type { tpl } from '#config/schema';
import { PathConfig } from '#core/PathConfig';
import { drawAhead, engine, preloadSkeleton } from '#engine';
import { ESpineBundleNameType } from '#ui/kit/effect';
import type { Card } from './cards';

/** With both of which a role steps forward. */
export function drawFigures(role: tpl.RoleTpl): Promise<unknown> {
  const paths = [PathConfig.getRolePainting(role.image()), PathConfig.getSpineRole(role.image())];
  return Promise.all(paths.map(path => preloadSkeleton(ESpineBundleNameType.ROLE_PORTRAIT, path)));
}

/** Has the faces of all cards drawn while the lamp still calls, and then everybody who will step forward. */
export async function drawFiguresAhead(cards: readonly Card[]): Promise<void> {
  const busts = cards.flatMap(({ role }) => (role ? PathConfig.Img_roleBust.setValues(role.image()) : []));
  await drawAhead(busts.map(path => engine.assets.picture(path)));
  for (const { role, isRare } of cards) if (role && isRare) void drawFigures(role);
}
