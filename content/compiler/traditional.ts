import { Converter, CustomConverter } from 'opencc-js';

/** Stands in no text. */
const BREAK = '\u0000';

/** What the library mistakes, as it writes it and as it should be. */
const mistakes: [wrong: string, right: string][] = [
  ['許箇', '許個'],
  ['一格里', '一格裡'],
  ['捲上說', '卷上說'],
  ['在捲上', '在卷上'],
  ['捲裡', '卷裡'],
  ['谷里', '谷裡'],
  ['}裡', '}里'],
  ['一裡', '一里'],
  ['每裡', '每里'],
  ['五裡', '五里'],
  ['封后排', '封後排'],
  ['天后', '天後'],
  ['最多隻', '最多只'],
  ['他乾的', '他幹的'],
  ['還沒幹', '還沒乾'],
  ['三天才幹', '三天才乾'],
  ['偷鍾', '偷鐘'],
  ['鍾還得', '鐘還得'],
  ['一簽', '一籤'],
  ['補籤', '補簽'],
  ['已籤', '已簽'],
  ['未籤', '未簽'],
  ['可籤', '可簽'],
  ['漏籤', '漏簽'],
  ['累籤', '累簽'],
  ['連籤', '連簽'],
  ['簽上的事', '籤上的事'],
  ['紅運簽', '紅運籤'],
  ['只籤一回', '只簽一回'],
  ['活躍里', '活躍裡'],
  ['可昇仙籍', '可升仙籍'],
  ['招仙台', '招仙臺'],
  ['周卡', '週卡'],
  ['周戰', '週戰'],
  ['周課', '週課'],
  ['周{', '週{'],
  ['禪克', '禪剋'],
  ['道克', '道剋'],
  ['儒克', '儒剋'],
  ['兵克', '兵剋'],
  ['互克', '互剋'],
];

/** Made when it is first needed, which takes a quarter of a second. */
let convert: ((text: string) => string) | undefined;

/** Texts in traditional script. */
export function traditional(texts: readonly string[]): string[] {
  if (texts.length === 0) return [];
  convert ??= Converter({ from: 'cn', to: 'tw' });
  const mend = CustomConverter(mistakes);
  return mend(convert(texts.join(BREAK))).split(BREAK);
}
