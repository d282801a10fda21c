import type { ServerEntry } from '#app/http/ServerList';
import type { I18nSprite } from '#core/assets/i18nSprite';
import { PathConfig } from '#core/PathConfig';
import { Locale } from '#core/text/Locale';
import { EServerStatus } from '#enums';

/** By a server's `status`. */
const statusKeys = ['', 'server.have.maintain', 'server.have.close', 'server.have.man'] as const;

export const statusText = ({ status }: ServerEntry): string => {
  const key = statusKeys[status];
  return key ? Locale(key) : '';
};

/** The server's name, with what is special about it in red. */
export const nameText = ({ name }: ServerEntry, remark: string): string =>
  `<color = #3C4859>${name}</color><color = #D82222>${remark}</color>`;

/** The pictures of the corner marks; those without one are hidden. */
const marks: { readonly [Mark in EServerStatus]?: string } = {
  [EServerStatus.NONE]: '',
  [EServerStatus.MERGE_SERVER]: '',
  [EServerStatus.VIRTUAL_SERVER]: '',
  [EServerStatus.FULL]: 'img_man',
  [EServerStatus.NEW_SERVER]: 'img_new',
  [EServerStatus.RECOMMON_SERVER]: 'img_tuijian',
  [EServerStatus.HOT_SERVER]: 'img_huobao',
};

export function showMark(icon: I18nSprite, { openServer, mark }: ServerEntry): void {
  const picture = openServer ? marks[mark] : 'img_weikaiqi';
  icon.node.active = picture !== '';
  // An unknown mark shows as the layout has it.
  if (picture) icon.pathKey = PathConfig.Img_Common.setValues(picture);
}
