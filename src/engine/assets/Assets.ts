import type { Pending } from '../Pending';
import type { Platform } from '../platform/Platform';
export class Assets {
  constructor(
    readonly platform: Platform,
    readonly pending: Pending,
  ) {}
}
