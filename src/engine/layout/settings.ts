import { Component } from '../scene/Component';

/** A component that is told when one of its settings takes another value. */
export abstract class Configured extends Component {
  protected abstract settingsChanged(): void;
}

type Base<S> = (abstract new () => Configured & S) & Pick<typeof Component, 'single' | 'needs'>;

/** The base of a component with these settings, each of them a field. */
export function withSettings<S extends object>(defaults: S): Base<S> {
  abstract class WithSettings extends Configured {
    readonly settings = { ...defaults };
  }
  for (const key of Object.keys(defaults) as (keyof S)[]) {
    Object.defineProperty(WithSettings.prototype, key, {
      get(this: WithSettings) {
        return this.settings[key];
      },
      set(this: WithSettings, value: S[keyof S]) {
        if (this.settings[key] === value) return;
        this.settings[key] = value;
        this.settingsChanged();
      },
    });
  }
  return WithSettings as unknown as Base<S>;
}
