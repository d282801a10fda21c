import { Assets } from './assets/Assets';
import { Input } from './input/Input';
import { Pending } from './Pending';
import type { Platform } from './platform/Platform';
import { Clock } from './scene/Clock';
import { Stage } from './scene/Stage';
import { Sounds } from './sound/Sounds';
import { Tweens } from './tween/Tweens';

/** The longest step that time makes at once: after a pause of the page the game goes on, it does not jump. */
const LONGEST_FRAME = 0.25;

/** Everything that runs: one scene, one clock, one frame after the other. It needs no browser. */
export class Engine {
  readonly clock = new Clock();
  readonly tweens = new Tweens();
  readonly pending = new Pending();
  readonly stage = new Stage();
  readonly input = new Input(this.stage.root);
  readonly assets: Assets;
  readonly sounds: Sounds;
  /** While true, time stands still: timers, tweens and updates wait, but taps still reach the buttons. */
  paused = false;
  /** Gives the text of a language key, written "#key" in a layout. */
  translate: (key: string) => string = key => key;
  private afterLayout: (() => void)[] = [];

  constructor(readonly platform: Platform) {
    this.assets = new Assets(platform, this.pending);
    this.sounds = new Sounds(platform, this.assets);
  }

  /** Calls back once everything that is new has been laid out, before it is drawn. */
  onceLaidOut(callback: () => void): void {
    this.afterLayout.push(callback);
  }

  frame(seconds: number): void {
    const dt = Math.min(seconds, LONGEST_FRAME);
    if (!this.paused) {
      this.clock.advance(dt);
      this.tweens.advance(dt);
      this.stage.update(dt);
    } else {
      this.stage.start();
    }
    this.input.advance(dt);
    this.stage.layouts.run();
    const callbacks = this.afterLayout;
    this.afterLayout = [];
    for (const callback of callbacks) {
      try {
        callback();
      } catch (error) {
        console.error('A call after the layout failed:', error);
      }
    }
  }
}
