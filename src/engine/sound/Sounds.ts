import type { Assets } from '../assets/Assets';
import type { Platform } from '../platform/Platform';
export class Sounds {
  constructor(
    readonly platform: Platform,
    readonly assets: Assets,
  ) {}
}
