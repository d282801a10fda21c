import type { EditionName } from '#core/settings/editions';
import type { AnyPrefab } from '#engine';
import type { Visit } from '#testing/logIn';

/** A prefab, which is shown on paper, or a call that brings something to the screen. */
export type Opening = AnyPrefab | (() => unknown);

/** Who looks, and how the screen is reached from the main screen. */
export interface Staging extends Pick<Visit, 'as' | 'prepare'> {
  readonly edition?: EditionName;
  /** Makes up, after the login, what a server side that does not exist would send. It is not timed with the opening. */
  readonly makeUp?: () => void;
  /** Without it, the window that the exhibit is named after opens, if there is one. */
  readonly open?: Opening;
  /** Names of nodes, tapped one after the other once it is open. */
  readonly taps?: readonly string[];
  /** Seconds after the last step at which it is looked at, where the usual one is too early. */
  readonly at?: number;
  /** Findings of the layout test that are meant to be so. */
  readonly intended?: readonly RegExp[];
}

/** Something to look at. An opening alone is made for the veteran. */
export type Exhibit = Opening | Staging;

/** What a folder shows in the gallery, by the names that its address takes: `exhibits` of its `exhibits.ts(x)`. */
export type Exhibits = Readonly<Record<string, Exhibit>>;
