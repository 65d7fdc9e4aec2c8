/*
 * Sends the server requests that are broken, too big or not meant for it, and checks that they are
 * refused with a fitting status while the server goes on working. One server, started before the
 * first test, takes them all, so harm done by one request would show in those after it. The table
 * covers POST requests that `fetch` can make; the last test writes raw text to a socket instead.
 */
import { get } from 'node:http';
import { connect } from 'node:net';
import { type Server, startServer } from '../../server';

let server: Server;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

const documents = '/v1/projects/lumaro-local/databases/(default)/documents';
/**
 * Document names inside a body start at `projects/`, without the version that the address has in
 * front.
 */
const root = documents.slice('/v1/'.length);
const listen = '/google.firestore.v1.Firestore/Listen/channel?VER=8&RID=1';
const upload = '/v0/b/lumaro-local.appspot.com/o';

function writing(name: string, fields: object): string {
  return JSON.stringify({ writes: [{ update: { name: `${root}/${name}`, fields } }] });
}

/**
 * The update has no fields of its own, so what is refused must lie in the transform: its path or
 * its values.
 */
function adding(fieldPath: string, ...values: object[]): string {
  const updateTransforms = [{ fieldPath, appendMissingElements: { values } }];
  return JSON.stringify({ writes: [{ update: { name: `${root}/a/b` }, updateTransforms }] });
}

/**
 * The number of maps around a null: `nested(1)` is a map whose field `a` is null.
 */
function nested(depth: number): object {
  return depth === 0 ? { nullValue: null } : { mapValue: { fields: { a: nested(depth - 1) } } };
}

// The two cases of depth come at the limit from both sides. 21 repeats make a path of 22 names,
// too deep even for an empty list. 19 repeats make 20 names, where the map inside the list goes
// too far. The huge body of 12,000,000 characters is over the 11,000,000 bytes that
// `Exchange.text` takes.
test.each<[name: string, path: string, body: string, status: number, message: RegExp]>([
  ['an unknown path', '/wp-admin', '', 404, /no POST \/wp-admin/],
  ['a broken path', '/%E0%A4%A', '', 400, /path/],
  ['no JSON', `${documents}:commit`, '{"writes": [', 400, /no JSON/],
  ['JSON of another kind', `${documents}:commit`, '[7]', 400, /expected object/],
  ['a write of nothing', `${documents}:commit`, '{"writes":[{}]}', 400, /writes\.0/],
  ['another project', `${documents}:batchGet`, '{"documents":["projects/x/a/b"]}', 400, /not in/],
  ['a collection to write', `${documents}:commit`, writing('users', {}), 400, /no document/],
  ['a path with ..', `${documents}:commit`, writing('users/..', {}), 400, /"\.\."/],
  ['an unknown value', `${documents}:commit`, writing('a/b', { c: { x: 1 } }), 400, /no x/],
  ['a bottomless value', `${documents}:commit`, writing('a/b', { c: nested(999) }), 400, /deeper/],
  ['no value, for a list', `${documents}:commit`, adding('c', { bytesValue: '%' }), 400, /no byt/],
  ['a reserved name', `${documents}:commit`, adding('c.__d__', nested(0)), 400, /__d__/],
  [
    'an empty list too deep down',
    `${documents}:commit`,
    adding(`a${'.a'.repeat(21)}`),
    400,
    /deeper/,
  ],
  [
    'a list too deep down',
    `${documents}:commit`,
    adding(`a${'.a'.repeat(19)}`, nested(1)),
    400,
    /deeper/,
  ],
  ['a huge body', `${documents}:commit`, 'x'.repeat(12_000_000), 413, /More than/],
  ['half a channel request', listen, 'count=2&req0___data__=%7B', 400, /no JSON/],
  ['an unknown operation', '/identitytoolkit.googleapis.com/v1/accounts:x', '{}', 400, /x/],
  ['an unknown callable', '/lumaro-local/europe-west1/toString', '{}', 404, /toString/],
  ['an upload without a file', `${upload}?name=a.jpg`, 'nothing', 400, /no upload/],
  ['an upload to ..', `${upload}?name=..%2Fa.jpg`, '{}', 400, /./],
  ['a link without data', '/l', '{}', 400, /data/],
  ['a link to a novel', '/l', `{"data":{"text":"${'x'.repeat(10_000)}"}}`, 400, /More than/],
])('%s is refused with a reason', async (_name, path, body, status, message) => {
  const answer = await fetch(server.url + path, { method: 'POST', body });
  const { error } = await answer.json();
  // The message is compared before the status, so a failing case shows what the server said.
  expect(error.message).toMatch(message);
  expect(answer.status).toBe(status);
});

test('no file outside the bucket can be read', async () => {
  // With `%2F` in place of slashes, the client does not resolve the `..` by itself, and it reaches
  // the server as written.
  for (const path of ['/files/lumaro-local.appspot.com/..%2F..%2Fpackage.json', '/files/x/y']) {
    expect((await fetch(server.url + path)).status).toBe(404);
  }
});

test('only who asks for this machine gets an answer', async () => {
  const statusFor = (host: string) =>
    new Promise((resolve) => {
      get(`${server.url}/mails`, { headers: { host } }, (answer) => {
        // The body is of no interest, but left unread it would hold on to the connection.
        answer.resume();
        resolve(answer.statusCode);
      });
    });
  expect(await statusFor(`127.0.0.1:${server.port}`)).toBe(200);
  expect(await statusFor('evil.example')).toBe(403);
});

test('what is no HTTP, or breaks off, does no harm', async () => {
  // In turn: bytes that are no HTTP, a host that makes no address, an upgrade on a path without
  // sockets, an upgrade to an unknown protocol, and a body that ends after 1 of 99 bytes.
  const texts = [
    '\0\0\0',
    'GET // HTTP/1.1\r\nHost: a b\r\n\r\n',
    'GET // HTTP/1.1\r\nHost: x\r\nConnection: Upgrade\r\nUpgrade: websocket\r\n\r\n',
    'GET /push HTTP/1.1\r\nHost: x\r\nConnection: Upgrade\r\nUpgrade: nonsense\r\n\r\n',
    'POST /l HTTP/1.1\r\nHost: x\r\nContent-Length: 99\r\n\r\n{',
  ];
  for (const text of texts) {
    const socket = connect(server.port, '127.0.0.1');
    // Waits until the text is handed over, then drops the connection without reading an answer.
    await new Promise((resolve) => socket.write(text, resolve));
    socket.destroy();
  }
  // An ordinary request afterwards shows that the server is still running.
  const answer = await fetch(`${server.url}/l`, { method: 'POST', body: '{"data":{}}' });
  expect(answer.status).toBe(200);
});
