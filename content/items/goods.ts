import type { EItemType, EPropType, EQualityType } from '#enums';
import type { Row } from '../compiler/Feature';

/** What every thing has, in the order in which it is easiest to write down. */
export type Label = readonly [id: number, name: string, quality: EQualityType, display: number, details: string];

type Prop = Omit<NonNullable<Row<'item'>['prop']>, 'subType'>;

export const item = ([id, name, quality, display, details]: Label, type: EItemType): Row<'item'> => ({
  id,
  name,
  quality,
  display,
  details,
  type,
});

/** A thing with a use of its own. */
export const prop = (label: Label, type: EItemType, subType: EPropType, rest: Prop = {}): Row<'item'> => ({
  ...item(label, type),
  prop: { subType, ...rest },
});
