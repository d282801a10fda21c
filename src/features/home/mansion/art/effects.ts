export const HomeEffect = {
  BLUE_TREE: 'spine/ui/shuiyuedongtian/shu/lanshu',
  GREEN_TREE: 'spine/ui/shuiyuedongtian/shu/lvshu',
  YELLOW_TREE: 'spine/ui/shuiyuedongtian/shu/huangshu',
  GROTTO: 'spine/ui/activity/kfhd_csm',
  THUNDER: 'spine/ui/shuiyuedongtian/tianlei/tianlei',
  ARRIVAL: 'spine/ui/shuiyuedongtian/down',
  RISE: 'spine/ui/shuiyuedongtian/shuaxin',
} as const;
