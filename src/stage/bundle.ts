import { liLianWindow } from './tab/LiLianPanel';

export default { prefabs: { LiLianWindow: liLianWindow } };
