import { engine } from '#engine';
import { UIRoot } from '../UIRoot';
import { remembered } from './remembered';

function onePer<T>(owner: () => object, make: () => T): () => T {
  const made = new WeakMap<object, T>();
  return () => remembered(made, owner(), make);
}

/** Something that each running engine has one of, made when it is first asked for. */
export const onePerEngine = <T>(make: () => T): (() => T) => onePer(() => engine, make);

/** The same for each run of the game: a restart begins with a new one. */
export const onePerRun = <T>(make: () => T): (() => T) =>
  onePer(() => (UIRoot.instance?.isValid ? UIRoot.instance : engine), make);
