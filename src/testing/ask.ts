import { dal } from '#core/dal';
import type { ErrorCode } from '#enums';
import { turn } from './turn';

/** Sends a request, and waits for its answer. Returns the code if the server refuses it. */
export async function ask(send: () => unknown): Promise<ErrorCode | undefined> {
  let refusal: ErrorCode | undefined;
  const note = (code: ErrorCode) => (refusal = code);
  dal.general.evtErrorCodeMsg.attach(note);
  send();
  await turn(0.1);
  dal.general.evtErrorCodeMsg.detach(note);
  return refusal;
}
