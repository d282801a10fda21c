import { Configure } from '#core/settings/Configure';
import type { BothScripts } from '#core/text/builtInTexts';
import { ELangType } from '#enums';

/** Said before there are tables, and only where a build has something to do before the login. */
const texts = {
  loading: ['资源加载中...', '資源載入中...'],
  starting: ['正在启动中...', '正在啟動中...'],
  checking: ['正在检查更新...', '正在檢查更新...'],
  updating: ['正在更新：{0}/{1}', '正在更新：{0}/{1}'],
  incomplete: ['部分更新未能下载，是否重试？', '部分更新未能下載，是否重試？'],
  goOn: ['直接进入', '直接進入'],
} satisfies Readonly<Record<string, BothScripts>>;

export const launchText = (key: keyof typeof texts): string => texts[key][Configure.i18n === ELangType.CN ? 0 : 1];
