import type { ConfigFile } from '#config/configFiles';
import { build, tpl } from '#config/schema';
import { ELangType } from '#enums';
import type { Texts } from './Texts';
import { traditional } from './traditional';

/** The files of the texts, each made when it is asked for: writing traditional script takes a while. */
export function textFiles({ phrases, descriptions }: Texts): { readonly [F in ConfigFile]?: () => Uint8Array } {
  const lang = (lang: ELangType, values: readonly string[]) =>
    build(tpl.UILangDict, { lang, keys: [...phrases.keys()], values });
  const des = (values: readonly string[]) => build(tpl.DesDict, { keys: [...descriptions.keys()], values });
  return {
    Lang_CN: () => lang(ELangType.CN, [...phrases.values()]),
    Lang_TW: () => lang(ELangType.TW, traditional([...phrases.values()])),
    des_CN: () => des([...descriptions.values()]),
    des_TW: () => des(traditional([...descriptions.values()])),
  };
}
