import { Platform } from 'react-native';
import { emit, nativeModules, NetworkAbort, networkFetch } from './nativeModules';

interface Blob {
  blobId: string;
  offset: number;
  size: number;
}

interface Body {
  string?: string;
  base64?: string;
  blob?: Blob;
}

type Part = { type: 'string'; data: string } | { type: 'blob'; data: Blob };

/** What the phone holds, by address. */
export const storedFiles = new Map<string, string>();

const blobs = new Map<string, Buffer>();

function bytesOf({ string, base64, blob }: Body): Buffer {
  if (blob) {
    return Buffer.from(blobs.get(blob.blobId) ?? '').subarray(blob.offset, blob.offset + blob.size);
  }
  return base64 === undefined ? Buffer.from(string ?? '') : Buffer.from(base64, 'base64');
}

nativeModules.BlobModule = {
  getConstants: () => ({ BLOB_URI_SCHEME: 'blob', BLOB_URI_HOST: null }),
  addNetworkingHandler() {},
  createFromParts(parts: Part[], id: string) {
    const bytes = parts.map((part) =>
      bytesOf(part.type === 'blob' ? { blob: part.data } : { string: part.data }),
    );
    blobs.set(id, Buffer.concat(bytes));
  },
  release: (id: string) => blobs.delete(id),
};

// XMLHttpRequest

interface Request {
  method: string;
  url: string;
  headers: Record<string, string>;
  data: Body;
  /** Whether the answer is told piece by piece. */
  incrementalUpdates: boolean;
}

let requestCount = 0;
const unanswered = new Map<number, AbortController>();

const TYPES: Record<string, string> = { jpg: 'image/jpeg', png: 'image/png', webp: 'image/webp' };

/** Both systems tell a file's type by its ending. */
async function openFile(id: number, url: string) {
  const content = await Promise.resolve(storedFiles.get(url));
  if (content === undefined) return emit('didCompleteNetworkResponse', [id, 'No file', false]);
  const blobId = `file ${id}`;
  blobs.set(blobId, Buffer.from(content));
  const type = TYPES[url.split('.').at(-1) ?? ''];
  const file = { blobId, offset: 0, size: Buffer.byteLength(content), type };
  emit('didReceiveNetworkResponse', [id, 200, {}, url]);
  emit('didReceiveNetworkData', [id, file]);
  emit('didCompleteNetworkResponse', [id, null, false]);
}

async function send(id: number, request: Request) {
  const { method, url, headers, data, incrementalUpdates } = request;
  if (url.startsWith('file:')) return openFile(id, url);
  const body = method === 'GET' ? undefined : new Uint8Array(bytesOf(data));
  const abort = new NetworkAbort();
  unanswered.set(id, abort);
  try {
    const answer = await networkFetch(url, { method, headers, body, signal: abort.signal });
    emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), url]);
    if (incrementalUpdates) await tellPieces(id, answer);
    else emit('didReceiveNetworkData', [id, await answer.text()]);
    emit('didCompleteNetworkResponse', [id, null, false]);
  } catch (error) {
    if (!abort.signal.aborted) emit('didCompleteNetworkResponse', [id, String(error), false]);
  } finally {
    unanswered.delete(id);
  }
}

async function tellPieces(id: number, { body }: Response) {
  const decoder = new TextDecoder();
  let length = 0;
  for await (const piece of body ?? []) {
    length += piece.length;
    const text = decoder.decode(piece, { stream: true });
    emit('didReceiveNetworkIncrementalData', [id, text, length, -1]);
  }
}

const sendOnIos = (request: Request, tellId: (id: number) => void) => {
  const id = ++requestCount;
  tellId(id);
  void send(id, request);
};

const sendOnAndroid = (
  method: string,
  url: string,
  id: number,
  headers: [string, string][],
  data: Body,
  _responseType: string,
  incrementalUpdates: boolean,
) => void send(id, { method, url, headers: Object.fromEntries(headers), data, incrementalUpdates });

nativeModules.Networking = {
  sendRequest: Platform.OS === 'ios' ? sendOnIos : sendOnAndroid,
  abortRequest: (id: number) => unanswered.get(id)?.abort(),
};

// Expo's fetch

interface Answer {
  status: number;
  statusText: string;
  headers: [string, string][];
  body: Uint8Array;
}

class NativeResponse extends globalThis.expo.SharedObject {
  answer?: Answer;

  get _rawHeaders() {
    return this.answer?.headers ?? [];
  }

  get status() {
    return this.answer?.status ?? -1;
  }

  get statusText() {
    return this.answer?.statusText ?? '';
  }

  async arrayBuffer() {
    return Uint8Array.from(this.answer?.body ?? []).buffer;
  }

  async text() {
    return Buffer.from(this.answer?.body ?? []).toString();
  }
}

class NativeRequest extends globalThis.expo.SharedObject {
  constructor(private readonly response: NativeResponse) {
    super();
  }

  async start(url: string, init: RequestInit, body: Uint8Array<ArrayBuffer> | null) {
    const { method, headers } = init;
    this.response.answer = await askServer(url, { method, headers, body });
  }
}

async function askServer(url: string, init: RequestInit): Promise<Answer> {
  const answer = await networkFetch(url, init);
  const { status, statusText, headers } = answer;
  const body = new Uint8Array(await answer.arrayBuffer());
  return { status, statusText, headers: [...headers], body };
}

nativeModules.ExpoFetchModule = {
  NativeRequest,
  NativeResponse,
  async unstable_createBlobData(bytes: Uint8Array) {
    const id = `fetched ${blobs.size}`;
    blobs.set(id, Buffer.from(bytes));
    return id;
  },
};
