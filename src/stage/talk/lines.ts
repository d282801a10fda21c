import type { tpl } from '#config/schema';
import { dal } from '#core/dal';
import { PathConfig } from '#core/PathConfig';
import { Configure } from '#core/settings/Configure';
import { LocaleDesc } from '#core/text/Locale';
import { ELangType, EnumMapResourceType } from '#enums';
import { imageOfIcon } from '#ui/people/portrait';
import { ActionEventInfo, CHAT_ACTION, THE_PLAYER } from '../map';

const RIGHT_SIDE = '2';
const PLAYER_NAME_BG = 8;

export interface Speaker {
  readonly headUrl: string;
  readonly nickName: string;
  readonly nameBg: number;
}

export const inOwnScript = (simplified: string | null, traditional: string | null): string =>
  (Configure.i18n === ELangType.CN ? simplified : traditional) ?? '';

/** The table's row for a line. Undefined if the line has its words in its own text. */
export function dialogOf({ args: [, id] }: ActionEventInfo): tpl.DialogTpl | undefined {
  return /^\d+$/.test(id) ? dal.tploader.dialogTpl.getDialogDataTpl(Number(id)) : undefined;
}

export function wordsOf(line: ActionEventInfo): string {
  const row = dialogOf(line);
  return row ? inOwnScript(row.content(), row.contentFan()) : (line.args[1] ?? '');
}

export const choicesOf = (row: tpl.DialogTpl): string[] => inOwnScript(row.choiceDesc(), row.choiceDesFan()).split('|');

export const isOnTheRight = ({ args }: ActionEventInfo): boolean => args[3] === RIGHT_SIDE;

/** What the player has chosen to say, as a line. A comma of the Latin script would end its words. */
export const answer = (words: string): ActionEventInfo =>
  new ActionEventInfo(`${CHAT_ACTION}(${THE_PLAYER},${words.replaceAll(',', '，')},20,${RIGHT_SIDE})`);

function ownSpeaker(): Speaker {
  const { name = '', useIcon = 0 } = dal.session.playerInfo ?? {};
  return { headUrl: PathConfig.Img_Head.setValues(imageOfIcon(useIcon)), nickName: name, nameBg: PLAYER_NAME_BG };
}

const nobody = (...why: unknown[]): undefined => void console.warn(...why);

/** The player, or an object of the shown map that is a role. */
export function speakerOf({ args: [name] }: ActionEventInfo): Speaker | undefined {
  if (name === THE_PLAYER) return ownSpeaker();
  const object = dal.stageMap.mapData?.objectGroup.getObjectByName(name);
  if (!object) return nobody('找不到mStageMapObject', name);
  const resource = object.resConfig;
  if (!resource) return nobody('找不到地图资源表数据', name);
  if (resource.type() !== EnumMapResourceType.ROLE) return nobody('非角色数据', resource.type());
  const role = dal.tploader.roleTpl.getRoleTpl(Number(resource.resourcesId()));
  if (!role?.id()) return nobody('找不到ConfigNames.roles', resource.resourcesId());
  return {
    headUrl: PathConfig.Img_Head.setValues(role.image()),
    nickName: LocaleDesc(role.name()),
    nameBg: object.objectType,
  };
}
