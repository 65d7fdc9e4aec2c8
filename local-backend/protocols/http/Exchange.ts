/*
 * Wraps Node's request and response so that a route can read the one and answer with the other in
 * single calls. The constructor parses the address, so a broken one is refused before a route is
 * looked for. The body is a stream that can be read once: `json` builds on `text`, and `text` on
 * `bytes`, so a route must pick one of them. Most answers go through `send`, which also ends the
 * response.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { RequestError } from '../../RequestError';

const MAXIMUM_TEXT = 11_000_000;

/** A request and its answer. */
export class Exchange {
  readonly url: URL;
  /** The path as it is meant, without percent codes. */
  readonly path: string;

  constructor(
    readonly request: IncomingMessage,
    readonly response: ServerResponse,
  ) {
    this.url = parseAddress(request.url ?? '/', request.headers.host ?? 'localhost');
    this.path = decodePath(this.url.pathname);
  }

  get method(): string {
    return this.request.method ?? 'GET';
  }

  header(name: string): string | undefined {
    return this.request.headers[name.toLowerCase()]?.toString();
  }

  parameter(name: string): string | null {
    return this.url.searchParams.get(name);
  }

  async bytes(maximum: number): Promise<Buffer> {
    const parts: Buffer[] = [];
    let length = 0;
    for await (const part of this.request) {
      length += part.length;
      // Checked before the part is kept, so a body that is too long is refused without being
      // gathered whole.
      if (length > maximum) {
        throw new RequestError('RESOURCE_EXHAUSTED', `More than ${maximum} bytes were sent`);
      }
      parts.push(part);
    }
    return Buffer.concat(parts);
  }

  async text(): Promise<string> {
    return (await this.bytes(MAXIMUM_TEXT)).toString();
  }

  async json(): Promise<unknown> {
    // An empty body is read as an empty object, which leaves it to the route's schema to say what
    // is missing.
    return parseJson((await this.text()) || '{}');
  }

  send(status: number, content: string | Buffer, headers: Record<string, string> = {}): void {
    // Counted in bytes, since 'ș' is one character but two bytes. The caller's headers come last
    // and win.
    this.response.writeHead(status, { 'Content-Length': Buffer.byteLength(content), ...headers });
    this.response.end(content);
  }

  sendJson(status: number, body: unknown, headers: Record<string, string> = {}): void {
    const type = { 'Content-Type': 'application/json; charset=utf-8' };
    this.send(status, JSON.stringify(body), { ...type, ...headers });
  }

  sendPage(html: string): void {
    this.send(200, html, { 'Content-Type': 'text/html; charset=utf-8' });
  }

  /** The client has it already. */
  sendUnchanged(headers: Record<string, string>): void {
    this.response.writeHead(304, headers).end();
  }

  redirect(address: string): void {
    this.send(303, '', { Location: address });
  }
}

function parseAddress(path: string, host: string): URL {
  const base = `http://${host}`;
  if (URL.canParse(path, base)) return new URL(path, base);
  throw new RequestError('INVALID_ARGUMENT', `${host} and ${path} make no address`);
}

function decodePath(path: string): string {
  try {
    // Runs after the address was split, so a `%2F` turns into a slash here without having counted
    // as one before.
    return decodeURIComponent(path);
  } catch {
    throw new RequestError('INVALID_ARGUMENT', `The path ${path} has a wrong percent code`);
  }
}

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    throw new RequestError('INVALID_ARGUMENT', `This is no JSON: ${text.slice(0, 60)}`);
  }
}
