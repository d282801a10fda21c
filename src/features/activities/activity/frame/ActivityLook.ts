import type { Dress } from '#art/dress/Dress';
import type { AnyPrefab, Children, Fields, Picture } from '#engine';
import type { RecordType } from '../records';

export interface ActivityTab {
  readonly key: string;
  /** Language keys: the tab's name, and the heading and the line of its banner. The name serves as a heading, too. */
  readonly text: string;
  readonly title?: string;
  readonly about?: string;
  /** Of an `ActivityPanel`. */
  readonly panel: AnyPrefab;
  /** A key of the rule table; without one the help button is hidden. */
  readonly help?: string;
  readonly redPointKey?: (actId: number) => string;
  /** Words the milliseconds left, where the tab differs from the window in that. */
  readonly timeText?: (left: number) => string;
  /** The panel is a scene of its own, and takes the banner's room too. */
  readonly hasNoBanner?: boolean;
}

/** The three texts of a tab by one language key: "wish.days" names it, "wish.daysTitle" and "wish.daysAbout" follow. */
export const tabWords = (text: string) => ({ text, title: `${text}Title`, about: `${text}About` });

/** Above a list there is little room, and below its head nothing should disturb. */
export interface NearView {
  /** By how much the place is moved up, so that what names it stands above the counter. */
  readonly rise: number;
  /** From there on its picture is calm enough for a list's ground. */
  readonly calmFrom: number;
}

/** A tab whose banner has no counter: its name is written large on the background, beside fully visible things. */
export interface OpenTab<Window> {
  readonly key: string;
  /** The place is bright there, so that the texts are dark. */
  readonly isBright?: boolean;
  readonly things: (f: Fields<Window>) => Children;
}

/** All in which the windows of activities differ. */
export interface ActivityLook<Window = unknown> {
  readonly type: RecordType;
  /** A language key. */
  readonly title: string;
  readonly background: () => Picture;
  /** What its rows and tabs are made of. */
  readonly dress: Dress;
  readonly tabs: readonly ActivityTab[];
  /** The first of `tabs`, unless it is said. */
  readonly firstTab?: string;
  /** Opens on this tab instead while it has a red dot and the player has none of the tickets that the first one takes. */
  readonly earning?: { readonly tab: string; readonly tickets: readonly number[] };
  /** Where in the banner the run's host stands, behind its things. Nobody does without it. */
  readonly host?: { readonly right: number; readonly bottom?: number; readonly height?: number };
  /** What stands in the banner, behind the counter: a host, things of the place. */
  readonly banner?: (f: Fields<Window>) => Children;
  /** The counter that the banner's texts stand on. By default it is a strip of the dress. */
  readonly counter?: () => Children;
  /** Where the main tab shows the place completely: how tabs with a list crop and move its picture. */
  readonly nearView?: NearView;
  readonly openTab?: OpenTab<Window>;
  /** At the right of the time left: counters. */
  readonly purse?: (f: Fields<Window>) => Children;
  /** The language key that the time left is filled into. */
  readonly timeText?: string;
  /** At its end it says that it is closed, and goes on with the next run; otherwise it closes. */
  readonly staysAtEnd?: boolean;
}
