import { Component } from './Component';

/** A component that is told when one of its settings takes another value. */
export abstract class Configured extends Component {
  protected abstract settingsChanged(name: string): void;
}

type Base<S, C> = (abstract new () => C & S) & Pick<typeof Component, 'single' | 'needs'>;

/** The base of a component with these settings, each of them a field. It can be built on another base. */
export function withSettings<S extends object>(defaults: S): Base<S, Configured>;
export function withSettings<S extends object, C extends Configured>(
  defaults: S,
  base: abstract new () => C,
): Base<S, C>;
export function withSettings(defaults: Record<string, unknown>, base: abstract new () => Configured = Configured) {
  abstract class WithSettings extends base {
    // A base may have settings of its own.
    readonly settings: Record<string, unknown> = { ...defaults, ...(this as { settings?: object }).settings };
  }
  for (const name of Object.keys(defaults)) {
    Object.defineProperty(WithSettings.prototype, name, {
      get(this: WithSettings) {
        return this.settings[name];
      },
      set(this: WithSettings, value: unknown) {
        if (this.settings[name] === value) return;
        this.settings[name] = value;
        this.settingsChanged(name);
      },
    });
  }
  return WithSettings;
}
