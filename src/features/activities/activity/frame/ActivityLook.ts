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
  /** How far from the right the run's host stands, behind the banner's things. Nobody does without it. */
  readonly hostRight?: number;
  /** What stands in the banner behind its texts, which take the left half: a host, an emblem. */
  readonly banner?: (f: Fields<Window>) => Children;
  /** The place is bright behind the banner's texts, so that these are dark. */
  readonly isBright?: boolean;
  /** At the right of the time left: counters. */
  readonly purse?: (f: Fields<Window>) => Children;
  /** The language key that the time left is filled into. */
  readonly timeText?: string;
  /** At its end it says that it is closed, and goes on with the next run; otherwise it closes. */
  readonly staysAtEnd?: boolean;
}
