import type { HttpRequest, HttpResponse } from '../Platform';

export async function http(request: HttpRequest): Promise<HttpResponse> {
  try {
    return await exchange(request);
  } catch (error) {
    const isLate = error instanceof DOMException && error.name === 'TimeoutError';
    const fault = isLate ? `did not answer within ${request.timeout} s` : 'cannot be reached';
    throw new Error(`${request.url} ${fault}`, { cause: error });
  }
}

async function exchange(request: HttpRequest): Promise<HttpResponse> {
  const { url, method = 'GET', headers, body, timeout, onProgress } = request;
  const response = await fetch(url, {
    method,
    headers,
    body: body as BodyInit | undefined,
    signal: timeout ? AbortSignal.timeout(timeout * 1000) : undefined,
  });
  const bytes = onProgress ? await readAll(response, onProgress) : new Uint8Array(await response.arrayBuffer());
  return { status: response.status, body: bytes };
}

async function readAll(response: Response, onProgress: NonNullable<HttpRequest['onProgress']>): Promise<Uint8Array> {
  const total = Number(response.headers.get('content-length') ?? 0);
  const chunks: Uint8Array[] = [];
  let loaded = 0;
  const reader = response.body?.getReader();
  while (reader) {
    const { done, value } = await reader.read();
    if (done) break;
    chunks.push(value);
    loaded += value.length;
    onProgress(loaded, Math.max(total, loaded));
  }
  const bytes = new Uint8Array(loaded);
  let at = 0;
  for (const chunk of chunks) {
    bytes.set(chunk, at);
    at += chunk.length;
  }
  return bytes;
}
