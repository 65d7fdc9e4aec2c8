// XMLHttpRequest on fetch: what the cloud SDK's browser build needs of it, for tests in Node.
class FetchRequest extends EventTarget {
  readyState = 0;
  status = 0;
  statusText = '';
  responseText = '';
  response = '';
  responseType = '';
  withCredentials = false;
  timeout = 0;
  onreadystatechange = null;
  #abort = new AbortController();
  #method = 'GET';
  #url = '';
  #headers = new Headers();
  #answer = null;
  #done = false;

  open(method, url) {
    this.#method = method;
    this.#url = url;
    this.#enter(1);
  }

  setRequestHeader(name, value) {
    this.#headers.append(name, value);
  }

  getResponseHeader(name) {
    return this.#answer?.headers.get(name) ?? null;
  }

  getAllResponseHeaders() {
    return [...(this.#answer?.headers ?? [])]
      .map(([name, value]) => `${name}: ${value}`)
      .join('\r\n');
  }

  abort() {
    if (this.readyState === 0 || this.#done) return;
    this.#done = true;
    this.#abort.abort();
  }

  async send(body) {
    const timer = this.timeout > 0 ? setTimeout(() => this.#timeOut(), this.timeout) : undefined;
    try {
      const request = { method: this.#method, headers: this.#headers, signal: this.#abort.signal };
      this.#answer = await fetch(this.#url, { ...request, body: body || undefined });
      this.status = this.#answer.status;
      this.statusText = this.#answer.statusText;
      this.#enter(2);
      const decoder = new TextDecoder();
      for await (const part of this.#answer.body ?? []) {
        if (this.#done) return;
        this.responseText += decoder.decode(part, { stream: true });
        this.response = this.responseText;
        this.#enter(3);
      }
      this.#finish('load');
    } catch {
      this.status = 0;
      this.#finish('error');
    } finally {
      clearTimeout(timer);
    }
  }

  #timeOut() {
    this.#finish('timeout');
    this.#abort.abort();
  }

  #enter(state) {
    this.readyState = state;
    this.onreadystatechange?.();
  }

  #finish(type) {
    if (this.#done) return;
    this.#done = true;
    this.#enter(4);
    this.dispatchEvent(new Event(type));
    this.dispatchEvent(new Event('loadend'));
  }
}

globalThis.XMLHttpRequest ??= FetchRequest;

// Older releases of Node lack it; the browser's side of the platform layer reads its name.
globalThis.navigator ??= { userAgent: 'Node' };
