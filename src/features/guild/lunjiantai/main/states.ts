import { Locale, LocaleFormat } from '#core/text/Locale';
import type { GetLjtInfoResp } from '#protocol/lunjiantai';
import { ELjtState } from '../rules';
import { activity } from '../shown';

const Ink = { CALM: 0xe2f1ff, LIVELY: 0xffe27b, WANTING: 0xd95858 } as const;
const Caption = { ENROL: 'arenaLegend_btn_register', ENTER: 'lunjiantai.main.enter', RECORDS: 'lunjiantai.main.info' };

/** What the main window says, and what its button offers. */
interface Offer {
  readonly tips: string;
  readonly color: number;
  readonly button: string;
  readonly isGrey: boolean;
}

export function offerOf({ state, isEnrolled }: GetLjtInfoResp): Offer {
  const { shown, needed, isEnough } = activity();
  switch (state) {
    case ELjtState.ENROLMENT:
      return {
        tips: LocaleFormat(isEnough ? 'lunjiantai.main.tips2' : 'lunjiantai.main.tips1', shown, needed),
        color: isEnough ? Ink.LIVELY : Ink.WANTING,
        button: isEnrolled ? Caption.ENTER : Caption.ENROL,
        isGrey: false,
      };
    case ELjtState.BATTLE:
      return { tips: Locale('lunjiantai.main.tips3'), color: Ink.LIVELY, button: Caption.ENTER, isGrey: !isEnrolled };
    case ELjtState.ENDED:
      return { tips: Locale('lunjiantai.main.tips4'), color: Ink.CALM, button: Caption.RECORDS, isGrey: false };
    default:
      return {
        tips: Locale(isEnough ? 'guild.lunjiantai.enough.game' : 'guild.lunjiantai.onenough.game'),
        color: Ink.CALM,
        button: Caption.ENROL,
        isGrey: true,
      };
  }
}

/** The emblem for a lead, a draw or a deficit. The guild must have an opponent. */
export function emblemOf({ ginfo: [own, opponent] }: GetLjtInfoResp): string {
  if (own.score === opponent.score) return 'ui/lunjiantai/ljt_pj';
  return own.score > opponent.score ? 'ui/lunjiantai/ljt_sl' : 'ui/lunjiantai/ljt_sb';
}
