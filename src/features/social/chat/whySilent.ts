import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import type { EChatType } from '#enums';
import { stageName } from '#stage/views/names';

/** What the player has still to do to speak in a channel; empty if nothing. */
export function whySilent(channel: EChatType): string {
  const limit = dal.chat.getChatLimit(channel);
  if (dal.fight.stageId >= limit) return '';
  return LocaleFormat('common.through.by', stageName(limit));
}
