import { filling } from '../text/richText';
import { addMethods } from './addMethods';

declare global {
  interface String {
    /** Whether the text looks like a JSON object or list, judged by its ends alone. */
    isJsonFormat(): boolean;
    contains(part: string): boolean;
    /** Fills "{0}", "{1}" …, each at its first place, one after the other. Values are escaped unless `marked`. */
    setValues(...values: unknown[]): string;
    /** One filled text for each list of values. */
    setValuesAndToArray(...lists: readonly unknown[][]): string[];
  }
  interface StringConstructor {
    isNullOrEmpty(text: string | null | undefined): text is '' | null | undefined;
  }
}

const methods = {
  isJsonFormat(this: string): boolean {
    const text = this.trim().replace(/[\r\n ]/g, '');
    return text.length >= 2 && ['{}', '[]'].includes(`${text[0]}${text.at(-1)}`);
  },

  contains(this: string, part: string): boolean {
    return this.includes(part);
  },

  setValues(this: string, ...values: unknown[]): string {
    // A function, because "$&" in a player's name is no pattern.
    return values.reduce<string>((text, value, i) => text.replace(`{${i}}`, () => filling(value)), this.valueOf());
  },

  setValuesAndToArray(this: string, ...lists: readonly unknown[][]): string[] {
    return lists.map(values => this.setValues(...values));
  },
};

addMethods(String.prototype, methods);
String.isNullOrEmpty = (text): text is '' | null | undefined => !text;
