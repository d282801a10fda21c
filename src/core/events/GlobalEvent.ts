import { Component } from '#engine';
import { Emitter } from '#engine/scene/Emitter';

/** What a distribution channel's SDK reports. */
export interface SDKEvent {
  readonly eventName: 'init' | 'initFailed' | 'login' | 'switchAccountLogin';
  readonly eventData?: unknown;
}

interface GlobalEvents {
  FRAMEWORK_READY: undefined;
  SDK_EVENT: SDKEvent;
}

/** The one channel for what happens before there are models. All listeners go when this component is destroyed. */
export class GlobalEvent extends Component {
  static override readonly single = true;
  static readonly FRAMEWORK_READY = 'FRAMEWORK_READY';
  static readonly SDK_EVENT = 'SDK_EVENT';
  static instance = new Emitter<GlobalEvents>();

  protected override onDestroy(): void {
    GlobalEvent.instance = new Emitter();
  }
}
