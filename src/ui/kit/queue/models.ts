import { dal } from '#core/dal';
import type { Event } from '#core/Event';

/** What popups ask of the features' models. Those with a question mark are still to come. */
interface Models {
  readonly stageMap: { readonly evtReloadMapEvent: Event };
  readonly lunjiantai: { readonly ljtInfo?: { readonly state: number } | null };
  readonly legendArena: { readonly legendArenaInfo?: { readonly endTime: number } | null };
  readonly chat: {
    readonly evtMarqueeStartUpdate?: Event;
    /** The JSON text of a notice, or nothing. */
    getNextMarqueeMsg(): string;
    getChatSystemMsg(notice: unknown, forMarquee: boolean): string;
  };
}

export const models = dal as unknown as Models;
