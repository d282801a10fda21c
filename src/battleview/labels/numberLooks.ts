/*
 * Turns the result of a spell into the labels that rise from a fighter, and builds the looks for
 * attribute changes and word plates. numberLooksOf picks a builder by the kind of result; the
 * builder lays texts and pictures over a shared paint, and font sizes are scaled last, so 27 at
 * size 1.5 goes from 40.5 to 41. A result with nothing to show gives an empty list.
 */
import type { BattleHpLoss, BattleSpellResult } from '#battle/sim/BattleActionInfo';
import { ESpellResultAddHpType, ESpellResultRemoveHpType, ESpellResultType } from '#battle/sim/wireEnums';
import { AttrInfo } from '#config/values/AttrInfo';
import { AssetKit } from '#core/assets/AssetKit';
import { PathConfig } from '#core/PathConfig';
import { FormatCommonNum } from '#core/text/FormatCommonNum';
import { Locale } from '#core/text/Locale';
import { engine } from '#engine';
import { art } from '../art';
import type { LabelLook } from './RisingLabel';

/** Seconds. Numbers may go quickly, since the hits of one action are also shown as a sum. */
export const SHORT = 0.45;

/** The outlines are dark enough for the brightest lightning and for figures of any colour. */
const paints = {
  blow: { fontSize: 27, color: 0xffffff, outlineColor: 0x5a0a06, punch: 1.4, lasts: SHORT },
  skill: { fontSize: 28, color: 0xffe9a8, outlineColor: 0x3d0606, punch: 1.4, lasts: SHORT },
  critical: { fontSize: 34, color: 0xffec5c, outlineColor: 0x4a0a04, punch: 1.8, italic: true, lasts: SHORT },
  deadly: { fontSize: 34, color: 0xffffff, outlineColor: 0x2a0503, punch: 1.8, lasts: 0.7 },
  shield: { fontSize: 23, color: 0xd8f4ff, outlineColor: 0x123456, lasts: SHORT },
  healing: { fontSize: 27, color: 0xb4ff90, outlineColor: 0x0b3a16, lasts: SHORT },
  word: { fontSize: 26, color: 0xe6f0f5, outlineColor: 0x263c48, italic: true, lasts: 0.6 },
  gain: { fontSize: 16, color: 0xc8f7c0, outlineColor: 0x14501f },
  loss: { fontSize: 16, color: 0xffc4b8, outlineColor: 0x6b1408 },
} satisfies Record<string, LabelLook>;

/**
 * The first match wins: a deadly critical hit gets the deadly paint, and the skill paint is
 * reached only by a hit that is neither deadly nor critical.
 */
function paintOf({ type, isCrit }: BattleHpLoss, isDeadly: boolean): LabelLook {
  if (isDeadly) return { ...paints.deadly, ground: art.stroke(false) };
  if (isCrit) return { ...paints.critical, ground: art.burst() };
  return type === ESpellResultRemoveHpType.SKILL ? paints.skill : paints.blow;
}

/**
 * When isRestrain is false the last spread adds nothing, so the look has no mark at all.
 */
const hurtLook = (loss: BattleHpLoss, isDeadly: boolean): LabelLook => ({
  text: FormatCommonNum(loss.hp),
  ...paintOf(loss, isDeadly),
  ...(loss.isRestrain && { mark: art.seal(), markText: Locale('battle.restrain') }),
});

function lossLooks(loss: BattleHpLoss, isDeadly: boolean): LabelLook[] {
  const { hp, shieldValue, resistanceSpellId } = loss;
  const looks: LabelLook[] = [];
  if (resistanceSpellId > 0) looks.push({ ...paints.word, text: Locale('battle.resist') });
  if (shieldValue > 0) looks.push({ ...paints.shield, text: FormatCommonNum(shieldValue), mark: art.shield() });
  // A shield that took everything hides the number: shield 300 and hp 0 give only the 300, shield
  // 300 and hp 200 give both. With shield 0 the number comes even when it is 0, so such a hit
  // still shows something.
  if (shieldValue === 0 || hp > 0) looks.push(hurtLook(loss, isDeadly));
  return looks;
}

function healingLooks({ hp, type }: NonNullable<BattleSpellResult['addHP']>): LabelLook[] {
  // A revival without hp shows nothing either, not even its word.
  if (hp <= 0) return [];
  const number = { ...paints.healing, text: FormatCommonNum(hp), mark: art.cross() };
  if (type !== ESpellResultAddHpType.REVIVE) return [number];
  return [{ ...paints.healing, text: Locale('battle.revive'), ground: art.ink() }, number];
}

function looksOf({ type, removeHP, addHP }: BattleSpellResult, isDeadly: boolean): LabelLook[] {
  if (type === ESpellResultType.MISS) return [{ ...paints.word, text: Locale('battle.miss') }];
  if (type === ESpellResultType.REMOVE_HP && removeHP) return lossLooks(removeHP, isDeadly);
  // A type not named here, or a loss or healing without its data, yields no labels.
  return type === ESpellResultType.ADD_HP && addHP ? healingLooks(addHP) : [];
}

/** What rises from a fighter for a result. The kinds differ in shape, not only in colour. */
export const numberLooksOf = (result: BattleSpellResult, isDeadly: boolean, size: number): LabelLook[] =>
  looksOf(result, isDeadly).map(look => ({ ...look, fontSize: look.fontSize && Math.round(size * look.fontSize) }));

/** The sign of an attribute, with the amount by which it has changed. */
export function startAttrLook({ id, value }: AttrInfo, lasts: number): LabelLook {
  // The amount is formatted without its sign, which is put in front below, so -30 reads as a minus
  // before the text for 30.
  const { valueStr } = new AttrInfo(id, Math.abs(value));
  // The icon's name ends in 1 for a gain and in 0 otherwise: id 5 with -30 asks for 5_0.
  const mark = engine.assets.picture(PathConfig.Img_Buff_Icon.setValues(`${id}_${Number(value > 0)}`));
  const look = value < 0 ? { ...paints.loss, text: `-${valueStr}` } : { ...paints.gain, text: `+${valueStr}` };
  return { ...look, mark, lasts };
}

/** Seconds for which a plate is seen. */
export const PLATE = 0.6;

/** A small plate with a word on it. */
export const plateLook = (path: string): LabelLook => ({
  mark: engine.assets.picture(AssetKit.calculateI18nPath(path)),
  lasts: PLATE,
});
