import { EGatePassType } from '#enums';
import type { BannerLook } from '../market/Banner';
import type { Pass } from './rules';

export const passLooks: Readonly<Record<Pass, BannerLook & { readonly rule: string }>> = {
  [EGatePassType.HEDAO]: {
    treasure: 'hedao',
    title: 'welfare.tab.name.2',
    saying: 'pass.hedaoSaying',
    rule: 'xianlingkaoshangling',
  },
  [EGatePassType.EXPERIENCE]: {
    treasure: 'experience',
    title: 'welfare.tab.name.1',
    saying: 'pass.experienceSaying',
    rule: 'jingyankaoshangling',
  },
};
