import { transcriber } from '#core/text/playersScript';
import { engine } from '#engine';
import type { HttpRequest } from '#engine/platform/Platform';
import { HttpResultError, HttpStatusError } from './HttpError';

export type Query = Readonly<Record<string, string | number>>;

const UNREADABLE = 500;

/** Asks one site; paths begin with a slash. */
export class HttpClient {
  /** `timeout` is in seconds; without it an answer may take as long as the platform lets it. */
  constructor(
    private readonly baseUrl: string,
    private readonly timeout?: number,
  ) {}

  buildUrl(path: string, params?: Query): string {
    const pairs = Object.entries(params ?? {}).map(pair => pair.map(encodeURIComponent).join('='));
    return this.baseUrl + path + (params ? `?${pairs.join('&')}` : '');
  }

  getBinary(path: string, params?: Query): Promise<Uint8Array> {
    return this.exchange({ url: this.buildUrl(path, params) });
  }

  async getJson(path: string, params?: Query): Promise<unknown> {
    const url = this.buildUrl(path, params);
    if (path === '/server/list.do') console.log('list.do:', url);
    return parse(await this.exchange({ url }));
  }

  async postJson(path: string, body: object, params?: Query): Promise<unknown> {
    const headers = { 'content-type': 'application/json' };
    const url = this.buildUrl(path, params);
    return parse(await this.exchange({ url, method: 'POST', headers, body: JSON.stringify(body) }));
  }

  private async exchange(request: HttpRequest): Promise<Uint8Array> {
    const { timeout } = this;
    const { status, body } = await engine.pending.track(request.url, engine.platform.http({ ...request, timeout }));
    if (status < 200 || status > 207) throw new HttpStatusError(status);
    return body;
  }
}

function parse(body: Uint8Array): unknown {
  const text = new TextDecoder().decode(body);
  const transcribe = transcriber();
  try {
    return JSON.parse(text, (_, value) => (typeof value === 'string' ? transcribe(value) : value));
  } catch {
    throw new HttpResultError(UNREADABLE, `返回结果无法解析为 JSON: ${text}`);
  }
}
