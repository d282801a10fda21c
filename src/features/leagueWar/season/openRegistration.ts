import { dal } from '#core/dal';
import { LocaleFormat } from '#core/text/Locale';
import { EWindowType } from '#enums';
import { Alert } from '#ui/kit/alert';
import { openAfter } from '#ui/kit/nav/openAfter';
import { WindowKit } from '#ui/kit/WindowKit';
import { registerConditions } from './rules';

/** Opens the season's window with fresh information, or tells a guild that it is too small. */
export async function openRegistration(onOpened?: () => void): Promise<void> {
  const { guild, leagueHegemony, tploader } = dal;
  const { members } = registerConditions(tploader);
  // A guild that has shrunk since it registered must still find its way to the match.
  if ((guild.myGuildInfo?.memberCount ?? 0) < members && !leagueHegemony.isRegistered) {
    Alert.show(LocaleFormat('guild.slg.notenough', members));
    return;
  }
  await openAfter(
    () => leagueHegemony.onApplyHegemonyInfoReq(),
    leagueHegemony.eventRegisterSuccess,
    () => WindowKit.instance.OpenWindow(EWindowType.SLG_REGISTERATION, undefined, onOpened),
  );
}
