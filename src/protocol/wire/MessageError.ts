/** A message that cannot be read or written, named down to the field at fault. */
export class MessageError extends Error {
  override readonly name = 'MessageError';

  constructor(
    readonly path: string,
    readonly reason: string,
  ) {
    super(`${path}: ${reason}`);
  }

  /** The same fault as seen from the message or field around it. */
  static within(name: string, fault: unknown): MessageError {
    if (fault instanceof MessageError) return new MessageError(`${name}.${fault.path}`, fault.reason);
    return new MessageError(name, fault instanceof Error ? fault.message : String(fault));
  }
}
