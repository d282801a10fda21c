import { unbuilt } from '#server/frame/unbuilt';

export const xuanYuan = unbuilt();
