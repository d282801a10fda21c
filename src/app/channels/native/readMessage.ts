/** A report of the phone's side. */
export type NativeMessage = Readonly<Record<string, unknown>>;

/** Gives nothing for a text that is no JSON object. Why is not logged: the fault would quote the text, tokens included. */
export function readMessage(text: string): NativeMessage | undefined {
  try {
    const message: unknown = JSON.parse(text);
    return typeof message === 'object' && message !== null ? (message as NativeMessage) : undefined;
  } catch {
    return undefined;
  }
}

/** Reads the report that a callback got. Logs `failure` if it is no JSON object. */
export function readReport(callback: string, failure: string, json: string): NativeMessage | undefined {
  const message = readMessage(json);
  if (!message) console.error(`NativeSDK ${callback} ${failure}`);
  return message;
}
