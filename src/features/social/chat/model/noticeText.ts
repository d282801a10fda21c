import { getCommonQualityColor, getRoleGeniusColor } from '#art/roleColors';
import { css } from '#art/svg';
import { dal } from '#core/dal';
import { noticeKindOf } from '#core/opening/rankHall';
import { Configure } from '#core/settings/Configure';
import { Locale, LocaleDesc, LocaleFormat } from '#core/text/Locale';
import { escapeRichText, marked } from '#core/text/richText';
import { getRoleGeniusName } from '#core/text/roleNames';
import { EGeniusType, ENoticeRechargeType, EQualityType, ERecruitType, ESystemNoticeType as Kind } from '#enums';
import { stageName } from '#stage/views/names';

/** What the JSON text of a system line holds. */
export interface ChatNotice {
  readonly type: Kind;
  /** Of the player whom it is about. */
  readonly name: string;
  readonly param?: number | string;
}

interface Look {
  readonly name: string;
  readonly highlight: string;
  readonly isDarkColor: boolean;
}

const ON_MARQUEE: Look = { name: '#49E1D8', highlight: '#C262FF', isDarkColor: false };
const IN_CHAT: Look = { name: '#009EFF', highlight: '#8B3DDC', isDarkColor: true };

/** What follows the kind in the text's key, and the values after the name. */
type Wording = readonly [suffix: string, ...values: unknown[]];

const MONTH_CARDS: Readonly<Record<number, string>> = { 201: '_1', 202: '_2' };
/** The edition with made-up money shows ten times the price. */
const AI_PRICE_FACTOR = 10;

const tinted = (text: string, color: string) => `<color=${color}>${escapeRichText(text)}</color>`;

function recruitWording(roleId: number, kind: number, { isDarkColor }: Look): Wording {
  const row = roleId > 0 ? dal.tploader.roleTpl.getRoleTpl(roleId) : null;
  const genius = row?.genius() ?? EGeniusType.NONE;
  const geniusColor = getRoleGeniusColor(genius, { isDarkColor });
  const qualityColor = getCommonQualityColor(row?.quality() ?? EQualityType.NONE, { isDarkColor });
  return [
    '',
    Locale(`recruit.type.${kind || ERecruitType.NORMAL}`),
    marked(tinted(row ? getRoleGeniusName(genius) : '', css(geniusColor))),
    marked(tinted(row ? LocaleDesc(row.name()) : '', css(qualityColor))),
  ];
}

/** A stage that the tables lack goes by the name of the player's own. */
const passedStage = (id: number): string => (id > 0 ? stageName(id, dal.fight.stageTpl?.stagename() ?? '') : '');

function rechargeWording(kind: number, id: number, { highlight }: Look): Wording {
  if (kind === ENoticeRechargeType.MONTH_CARD) return [`_${kind}${MONTH_CARDS[id] ?? ''}`, highlight];
  if (kind !== ENoticeRechargeType.FIRST_CHARGE) return [`_${kind}`, highlight];
  const { firstRechargeTpl, rechargePriceTpl } = dal.tploader;
  const row = firstRechargeTpl.getTpl(id);
  const cents = rechargePriceTpl.getTplByRechargeIdAndType(row.rechargeId(), Configure.getPayType())?.price() ?? 0;
  return [`_${kind}_${row.giftId()}`, highlight, (cents * (Configure.isAI ? AI_PRICE_FACTOR : 1)) / 100];
}

function wordingOf({ type, param = '' }: ChatNotice, look: Look): Wording | undefined {
  const [first, second] = String(param).split('_').map(Number);
  const highlighted = (text: string) => marked(tinted(text, look.highlight));
  const rankName = (kind: number) => highlighted(Locale(`noticeTips_topRankType_${kind}`));
  switch (type) {
    case Kind.RECRUIT:
      return recruitWording(first, second, look);
    case Kind.JIAN_FENG:
      return [''];
    case Kind.LI_LIAN:
      return ['', highlighted(passedStage(first))];
    case Kind.BU_ZHOU_SHANG:
      return ['', highlighted(String(param))];
    case Kind.TOP_RANK:
      return [`_${second}`, rankName(first)];
    case Kind.TOP_RANK_RESULT:
      return ['', rankName(noticeKindOf(first))];
    case Kind.RECHARGE:
      return rechargeWording(first, second, look);
    default:
      return undefined;
  }
}

/** A rich text; empty for a kind that is not known. */
export function noticeText(notice: ChatNotice, forMarquee = false): string {
  const look = forMarquee ? ON_MARQUEE : IN_CHAT;
  const wording = wordingOf(notice, look);
  if (!wording) return '';
  const [suffix, ...values] = wording;
  const name = tinted(notice.name, look.name);
  return LocaleFormat(
    `noticeTips_type_${notice.type}${suffix}`,
    marked(forMarquee ? name : `<u>${name}</u>`),
    ...values,
  );
}
