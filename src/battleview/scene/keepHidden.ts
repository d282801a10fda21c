import { UIRoot } from '#core/UIRoot';
import { engine, picturesOf } from '#engine';
import { EWindowStyle, EWindowType } from '#enums';
import { WindowKit } from '#ui/kit/WindowKit';

/**
 * Paints the pictures anew that had to make room for a fight, so that nothing is missing when the player returns: those
 * of the main screen, or of the last hidden window that fills the screen and of what lies on it.
 */
export function keepHidden(): void {
  const { mapContent, _menuFrame } = UIRoot.instance;
  // The line-up closes before the player returns.
  const hidden = WindowKit.instance.windows.filter(
    ({ node, windowType }) => !node.active && windowType !== EWindowType.FORMATION,
  );
  const full = hidden.findLastIndex(({ windowStyle }) => windowStyle === EWindowStyle.ALL);
  const nodes = hidden.slice(Math.max(full, 0)).map(({ node }) => node);
  if (full < 0) nodes.push(mapContent, ...(_menuFrame ? [_menuFrame] : []));
  for (const picture of new Set(nodes.flatMap(picturesOf))) engine.assets.makeReady(picture);
}
