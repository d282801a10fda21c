import { qualityShades } from '#art/theme';
import type { tpl } from '#config/schema';
import type { I18nSprite } from '#core/assets/i18nSprite';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Locale, LocaleDesc } from '#core/text/Locale';
import { countDown } from '#core/time/countDown';
import { countdownText } from '#core/time/FormatTimeString';
import type { Component, Label, Timer } from '#engine';
import { EDesignationTimeType } from '#enums';

export const titleRow = (id: number): tpl.DesignationTpl | null => dal.tploader.designationTpl.getDesignationById(id);

const getTitleQualityColor = (quality: number): number => qualityShades(quality).deep;

/** The badge, and the name in the colour of its quality. */
export function showTitle(row: tpl.DesignationTpl, badge: I18nSprite, name: Label): void {
  badge.pathKey = PathConfig.Img_ChengHao.setValues(row.icon());
  name.text = LocaleDesc(row.titleName());
  name.color = getTitleQualityColor(row.quality());
}

/** Says how long the player keeps a title. Returns the timer, if it counts down. */
export function showTitleTime(
  owner: Component,
  row: tpl.DesignationTpl,
  label: Label,
  foreverKey: string,
): Timer | undefined {
  const owned = dal.user.looks.myTitleMap.get(row.titleID());
  if (!owned) label.text = Locale('playerinfo_title_time2');
  else if (row.timeType() === EDesignationTimeType.CHANGE) label.text = Locale('personalizes_designation_change');
  else if (owned.endTime <= 0) label.text = Locale(foreverKey);
  else return countDown(owner, owned.endTime, left => (label.text = countdownText(left)));
  return undefined;
}
