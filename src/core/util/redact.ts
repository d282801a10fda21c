const SECRET = /validateCode|token|password/i;

/** A record as a log line may show it: without what proves who somebody is. */
export const redact = (record: object): string =>
  JSON.stringify(record, (name, value) => (SECRET.test(name) ? undefined : value));
