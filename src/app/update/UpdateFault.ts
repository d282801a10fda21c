import type { EUpdateEvent } from './EUpdateEvent';

/** Why an update, or one file of it, did not work out. */
export class UpdateFault extends Error {
  constructor(
    readonly code: EUpdateEvent,
    message: string,
  ) {
    super(message);
  }
}
