import { type Node, type Tween, tween } from '#engine';

export const HomeEffect = {
  BLUE_TREE: 'spine/ui/shuiyuedongtian/shu/lanshu',
  GREEN_TREE: 'spine/ui/shuiyuedongtian/shu/lvshu',
  YELLOW_TREE: 'spine/ui/shuiyuedongtian/shu/huangshu',
  GROTTO: 'spine/ui/activity/kfhd_csm',
  THUNDER: 'spine/ui/shuiyuedongtian/tianlei/tianlei',
  ARRIVAL: 'spine/ui/shuiyuedongtian/down',
  RISE: 'spine/ui/shuiyuedongtian/shuaxin',
} as const;

/** To and fro without end; as it is given, it asks to be tapped. */
export const swing = (node: Node, angle = 15, seconds = 0.3): Tween =>
  tween(node).to(seconds, { angle }, 'sineInOut').to(seconds, { angle: -angle }, 'sineInOut').repeat().start();
