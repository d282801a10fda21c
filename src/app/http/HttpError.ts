/** Texts by status, for servers that send none. */
const usualTexts: Readonly<Record<number, string>> = {
  400: 'Bad Request',
  401: 'Unauthorized',
  403: 'Forbidden',
  404: 'Not Found',
  429: 'Too Many Requests',
  500: 'Internal Server Error',
  502: 'Bad Gateway',
  503: 'Service Unavailable',
  504: 'Gateway Timeout',
};

/** A request was answered with a status that is no success. */
export class HttpStatusError extends Error {
  constructor(
    readonly status: number,
    readonly statusText = usualTexts[status] ?? '',
  ) {
    super(statusText);
  }

  override toString(): string {
    return `网络异常:${this.status},${this.message}`;
  }
}

/** An answer that cannot be read. */
export class HttpResultError extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}
