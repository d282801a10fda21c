import { Configure } from '#core/settings/Configure';
import { ELangType } from '#enums';
import { Keyed, KeyedTable } from '../KeyedTable';
import { type TextId, tpl } from '../schema';

/** A language chosen later holds from the next start on, when the tables are made anew. */
const inLanguage = (file: string) => `${file}_${Configure.i18n === ELangType.CN ? 'CN' : 'TW'}`;

/** The interface texts as they are written: line breaks and places for values are still in them. */
export class LangTpl extends Keyed<typeof tpl.UILangDict> {
  constructor() {
    super(tpl.UILangDict, inLanguage('Lang'));
  }

  getLang(key: string): string | null {
    const position = this.position(key);
    return position < 0 ? null : this.dict.values(position);
  }
}

/** Names and descriptions, by the ids that rows give them. */
export class DesTpl extends Keyed<typeof tpl.DesDict> {
  constructor() {
    super(tpl.DesDict, inLanguage('des'));
  }

  getDesc(id: TextId | number): string | null {
    const position = this.position(id as number);
    return position < 0 ? null : this.dict.values(position);
  }
}

export class RuleTpl extends KeyedTable(tpl.RuleDict, 'rule') {
  getGuildLogTpl(ruleKey: string) {
    return this.plain(ruleKey);
  }
}
