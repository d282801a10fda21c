import { PathConfig } from '#core/PathConfig';
import type { EHeadResType, EQualityType } from '#enums';
import type { Row } from '../compiler/Feature';

/** A resource of a single mode. */
export const currency = (id: EHeadResType, name: string, quality: EQualityType, desc: string): Row<'resourceType'> => ({
  id,
  name,
  quality,
  desc,
  icon: PathConfig.Img_ResIcon.replace('{0}', String(id)),
});
