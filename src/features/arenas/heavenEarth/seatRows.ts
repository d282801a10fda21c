import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { LocaleDesc, LocaleFormat } from '#core/text/Locale';
import type { Sprite } from '#engine';
import { FIRST_SEAT_LEVEL } from './rules';

export const seatRow = (id: number) => dal.tploader.heavenEarthGroupTpl.getTpl(id);

export const titleRow = (id: number) => dal.tploader.designationTpl.getDesignationById(seatRow(id)?.title() ?? 0);

export const seatLevel = (id: number): number => dal.heavenEarth.getInfoById(id)?.level ?? FIRST_SEAT_LEVEL;

/** "天席 2阶" */
export const seatName = (id: number): string =>
  `${LocaleDesc(seatRow(id)?.name())} ${LocaleFormat('seats.level', seatLevel(id))}`;

export function showTitleIcon(icon: Sprite, id: number): void {
  const title = titleRow(id);
  icon.node.active = Boolean(title);
  if (title) icon.path = PathConfig.Img_ChengHao.setValues(title.icon());
}
