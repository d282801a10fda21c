import { dal } from '#core/dal';
import type { ErrorCode } from '#enums';
import { turn } from './turn';

/** Waits for the answer to what is sent; answers the code of a refusal. */
export async function ask(send: () => unknown): Promise<ErrorCode | undefined> {
  let refusal: ErrorCode | undefined;
  const note = (code: ErrorCode) => (refusal = code);
  dal.general.evtErrorCodeMsg.attach(note);
  send();
  await turn(0.1);
  dal.general.evtErrorCodeMsg.detach(note);
  return refusal;
}
