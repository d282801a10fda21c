export const UNLOCK = 'spine/ui/jiesuo/ui_jiesuo';
export const BREAKTHROUGH = 'spine/ui/role/breakthrough';
export const RAYS = 'spine/ui/role/rays';
