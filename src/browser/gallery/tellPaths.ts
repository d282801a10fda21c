import type { Viewport } from '#engine/platform/browser/Viewport';
import { filesAt } from '#gallery/filesAt';

/** Lists what lies below each tap, as it is before the game hears of it. */
export function tellPaths(screen: Viewport): void {
  const list = document.createElement('output');
  list.textContent = 'Tap a picture.';
  document.body.append(list);
  const tell = ({ clientX, clientY }: PointerEvent) => {
    list.textContent = filesAt(screen.toWorld(clientX, clientY)).join('\n\n');
  };
  screen.host.addEventListener('pointerdown', tell, true);
}
