import { engine } from '#engine';

/**
 * For what is still loading. What a tap opens comes when it can; what follows another window, or an answer, leaves no
 * gap before it: until the call that this gives, the screen lacks something.
 */
export function leaveNoGap(): () => void {
  const { isAnswering, hasUncovered } = engine.input;
  let end = () => {};
  if (isAnswering && !hasUncovered) return end;
  void engine.stage.awaitContent(engine.stage.root, new Promise<void>(resolve => (end = resolve)));
  return end;
}
