export const TalentEffect = {
  GLOW: 'spine/ui/activity/yuekatexiao',
  INLAY: 'spine/ui/hedaoshufa/hdsf_xq',
  ACTIVATED: 'spine/ui/xiakeqiyun/xiakeqiyun',
} as const;

/** Over an attribute that has just grown, in a book as well. */
export const ROW_FLASH = 'spine/effect/shuxinglan/skeleton';
