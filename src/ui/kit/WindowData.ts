import type { EWindowType } from '#enums';
import type { windows } from '#game/windows';
import type { UIBaseWindow } from './UIBaseWindow';
import type { WindowEntry } from './WindowTable';

type Tables = (typeof windows)[number]['windows'];

/** The class that a table lists for a type. `never` if none does, or if the type is known only at run time. */
type Listed<T extends EWindowType, Table = Tables> = EWindowType extends T
  ? never
  : Table extends Record<T, WindowEntry<infer Window>>
    ? Window
    : never;

/** The class of a type's window, as far as it is known. */
export type WindowOf<T extends EWindowType> = [Listed<T>] extends [never] ? UIBaseWindow : Listed<T>;

/** What a type's window is opened with: the `Data` of its class. A window that is not known takes any value. */
export type DataOf<T extends EWindowType> = [Listed<T>] extends [never]
  ? unknown
  : unknown extends Listed<T>['initData']
    ? undefined
    : Listed<T>['initData'];

/** The arguments behind a window's type: its data, then `Others`. Only a window that needs no data may go without. */
export type WithData<T extends EWindowType, Others extends unknown[] = []> =
  undefined extends DataOf<T> ? [data?: DataOf<T>, ...others: Others] : [data: DataOf<T>, ...others: Others];
