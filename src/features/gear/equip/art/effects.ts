export const ForgeEffect = {
  /** "1" while an attempt is under way, "2" when it has succeeded. */
  ATTEMPT: 'spine/ui/zhujuechisheng/zhujuechisheng',
  FAILURE: 'spine/ui/zhuangbei/tichu',
  EMBERS: 'spine/ui/zhuangbei/embers',
  LEVEL_MARK: 'spine/ui/zhenying/zhenying',
  /** Its animations are named after the colours of the grades. */
  ENTRY: 'spine/ui/faqi/ui_faqizhiling_level',
  SAVED: 'spine/ui/shuaxin/shuaxin',
} as const;
