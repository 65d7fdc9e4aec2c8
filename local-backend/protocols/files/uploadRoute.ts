/*
 * Turns the SDK's upload requests into calls on `Uploads`. Without an `upload_id`, a request
 * either starts an upload in pieces or brings a whole file; both ways parse the metadata and check
 * access before anything is kept. `start` puts the new id into the address it returns, and
 * requests to that address go to `resume`, which follows their commands. Path and metadata are
 * then those given at the start.
 */
import { z } from 'zod';
import type { Exchange } from '../http/Exchange';
import type { Sessions } from '../accounts/Sessions';
import { parse } from '../http/parse';
import type { Route } from '../http/Route';
import { BUCKET } from '../project';
import { RequestError } from '../../RequestError';
import { splitMultipart } from './splitMultipart';
import type { StoredFile } from './StoredFile';
import type { Uploads } from './Uploads';

/**
 * Limits the request's body, so for a whole upload the description and the edges count as well.
 */
const MAXIMUM_BYTES = 100_000_000;

const metadataSchema = z.object({
  contentType: z.string().default('application/octet-stream'),
  cacheControl: z
    .string()
    .regex(/^[\w ,=-]+$/)
    .optional(),
});

/**
 * The header comes as text: `4` becomes 4, while `-1` or a word is refused.
 */
const offsetSchema = z.coerce.number().min(0);

/** The SDK's uploads: small files in one request, larger ones in pieces that can be resumed. */
export function uploadRoute(uploads: Uploads, sessions: Sessions): Route {
  async function takeWhole(exchange: Exchange, path: string): Promise<void> {
    const body = await exchange.bytes(MAXIMUM_BYTES);
    const { json, file } = splitMultipart(body, exchange.header('content-type') ?? '');
    const metadata = parse(metadataSchema, json);
    const caller = sessions.callerOf(exchange.header('authorization'));
    uploads.checkAccess(path, metadata.contentType, caller);
    exchange.sendJson(200, describe(uploads.store(path, metadata, file)));
  }

  async function start(exchange: Exchange, path: string): Promise<void> {
    const metadata = parse(metadataSchema, await exchange.json());
    const caller = sessions.callerOf(exchange.header('authorization'));
    uploads.checkAccess(path, metadata.contentType, caller);
    const address = new URL(exchange.url);
    address.searchParams.set('upload_id', uploads.start(path, metadata));
    exchange.sendJson(200, {}, { ...statusHeader('active'), 'X-Goog-Upload-URL': address.href });
  }

  async function resume(exchange: Exchange, id: string, commands: string[]): Promise<void> {
    if (commands.includes('upload')) {
      const offset = parse(offsetSchema, exchange.header('x-goog-upload-offset'));
      // What came before counts towards the limit: at offset 60,000,000 at most 40,000,000 bytes
      // may follow. The body is read in full before `add` compares the offset with what is there.
      uploads.add(id, offset, await exchange.bytes(MAXIMUM_BYTES - offset));
    }
    // Not an alternative to the above: `upload, finalize` adds the last piece and finishes in one
    // request.
    if (commands.includes('finalize')) {
      exchange.sendJson(200, describe(uploads.finish(id)), statusHeader('final'));
      return;
    }
    // Reached by a piece that isn't the last and by a mere `query`: the client learns from which
    // byte to go on.
    const received = { 'X-Goog-Upload-Size-Received': String(uploads.lengthOf(id)) };
    exchange.sendJson(200, {}, { ...statusHeader('active'), ...received });
  }

  return {
    methods: ['POST'],
    path: /^\/v0\/b\/([^/]+)\/o$/,
    async answer(exchange, bucket) {
      if (bucket !== BUCKET) throw new RequestError('NOT_FOUND', `There is no bucket ${bucket}`);
      const path = exchange.parameter('name') ?? '';
      // A missing header gives one empty command, which matches none, so the request is taken as a
      // whole upload if it has no id either.
      const commands = (exchange.header('x-goog-upload-command') ?? '').split(/\s*,\s*/);
      const id = exchange.parameter('upload_id');
      if (id !== null) await resume(exchange, id, commands);
      else if (commands.includes('start')) await start(exchange, path);
      else await takeWhole(exchange, path);
    },
  };
}

function statusHeader(status: 'active' | 'final') {
  return { 'X-Goog-Upload-Status': status };
}

function describe({ path, contentType, cacheControl, size, createdAt }: StoredFile) {
  const time = new Date(createdAt).toISOString();
  // The creation time also serves as the generation and, below, as the time of the update. Numbers
  // go out as strings here.
  const versions = { generation: String(createdAt), metageneration: '1' };
  const times = { timeCreated: time, updated: time };
  const metadata = { contentType, cacheControl, size: String(size) };
  return { name: path, bucket: BUCKET, ...metadata, ...versions, ...times };
}
