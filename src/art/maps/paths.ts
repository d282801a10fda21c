export const PORTAL_SKELETON = 'spine/ui/chuansongmen';
export const VORTEX_SKELETON = 'spine/ui/activity/shikongxuanwo';
/** Plays "shao", "duo", "man-xiangzi" and "man". */
export const IDLE_CHEST_SKELETON = 'spine/ui/guaji';
