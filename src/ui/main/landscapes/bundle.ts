import { dongTianWindow } from './DongTianWindow';
import { lunJianWindow } from './LunJianWindow';
import { xiuXingWindow } from './XiuXingWindow';

export default {
  prefabs: { DongTianWindow: dongTianWindow, XiuXingWindow: xiuXingWindow, LunJianWindow: lunJianWindow },
};
