import { engine } from '#engine';

/** The height of the notch band at the top of the screen. */
export function notchHeight(): number {
  const { size, safeArea } = engine.platform.screen;
  return size.height - safeArea.y - safeArea.height;
}
