/*
 * Runs the storage SDK and hand-made requests against a real server whose rules accept only
 * images. The SDK covers the usual ways: whole, in pieces and refused. `send` and `startUpload`
 * speak the upload protocol directly, for what the SDK wouldn't do on request, such as a wrong
 * offset or a long silence. All tests share one server and one client.
 */
import { deleteApp } from 'firebase/app';
import { ref, uploadBytes, uploadBytesResumable } from 'firebase/storage';
import { type Client, connectClient } from '../../../tests/support/connectClient';
import { freeBackend } from '../../../tests/support/freeBackend';
import { type Server, startServer } from '../../server';

let server: Server;
let client: Client;
/**
 * Shared by all tests and never emptied: the first one expects exactly its own path, so no test
 * that uploads may come before it.
 */
const uploaded: string[] = [];

beforeAll(async () => {
  server = await startServer({
    backend: {
      ...freeBackend,
      access: {
        ...freeBackend.access,
        mayUpload: (_caller, _path, contentType) => contentType.startsWith('image/'),
      },
      onUpload: async (path) => void uploaded.push(path),
    },
  });
  client = connectClient(server);
});

afterAll(async () => {
  await deleteApp(client.app);
  await server.stop();
});

const photo = { contentType: 'image/jpeg' };

function shown(path: string) {
  return fetch(`${server.url}/files/lumaro-local.appspot.com/${path}`);
}

test('an uploaded photo is shown at its address', async () => {
  // Looks like a multipart edge and ends with a line end, so it arrives unharmed only if the
  // request's full boundary is searched for.
  const bytes = Buffer.from('\r\n--any\r\nphoto\r\n');
  await uploadBytes(ref(client.storage, 'users/ana pop.jpg'), bytes, photo);
  const answer = await shown('users/ana%20pop.jpg');
  expect(answer.headers.get('content-type')).toBe('image/jpeg');
  expect(Buffer.from(await answer.arrayBuffer())).toEqual(bytes);
  // `onUpload` isn't part of the upload's answer, so the list is looked at only after the server
  // has settled.
  await server.settle();
  expect(uploaded).toEqual(['users/ana pop.jpg']);
  expect((await shown('users/nobody.jpg')).status).toBe(404);
});

test('one whose contents are lost is not found', async () => {
  await uploadBytes(ref(client.storage, 'lost.jpg'), Buffer.from('photo'), photo);
  // The file's description is still found, only its contents are missing: this reaches the route's
  // second check.
  jest.spyOn(server.services.files, 'read').mockReturnValueOnce(null);
  expect((await shown('lost.jpg')).status).toBe(404);
});

test('a large one arrives in pieces', async () => {
  const bytes = Buffer.alloc(1_500_000, 'fish');
  const steps: number[] = [];
  const task = uploadBytesResumable(ref(client.storage, 'large.jpg'), bytes, photo);
  task.on('state_changed', ({ bytesTransferred }) => steps.push(bytesTransferred));
  expect((await task).state).toBe('success');
  expect(steps.length).toBeGreaterThan(3);
  expect(server.services.files.read('large.jpg')?.equals(bytes)).toBe(true);
});

function send(address: string, command: string, body: string, offset = 0) {
  const headers = { 'X-Goog-Upload-Command': command, 'X-Goog-Upload-Offset': String(offset) };
  return fetch(address, { method: 'POST', headers, body });
}

async function startUpload(): Promise<string> {
  const address = `${server.url}/v0/b/lumaro-local.appspot.com/o?name=late.jpg`;
  const answer = await send(address, 'start', JSON.stringify(photo));
  return answer.headers.get('x-goog-upload-url') ?? '';
}

test('an upload that was given up is forgotten', async () => {
  const upload = await startUpload();
  expect((await send(upload, 'query', '')).status).toBe(200);
  // One minute more than the patience of 15. The second start must happen while the clock is
  // moved, because starting is what clears out old uploads.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 16 * 60_000);
  await startUpload();
  clock.mockRestore();
  expect((await send(upload, 'query', '')).status).toBe(404);
});

test('pieces make no larger file than one request could bring', async () => {
  const upload = await startUpload();
  // The offset leaves room for 100,000,000 - 99,999,999 = 1 byte and the body has two. The size is
  // checked before the gap in the offsets, hence 413 and not 400.
  expect((await send(upload, 'upload', 'ab', 99_999_999)).status).toBe(413);
  expect((await send(upload, 'upload', 'ab', -1)).status).toBe(400);
});

test('what the rules refuse is not kept', async () => {
  const page = { contentType: 'text/html' };
  const refusal = expect.objectContaining({ code: 'storage/unauthorized' });
  const small = uploadBytes(ref(client.storage, 'page.html'), Buffer.from('<p>'), page);
  await expect(small).rejects.toEqual(refusal);
  const large = uploadBytesResumable(ref(client.storage, 'page.html'), Buffer.from('<p>'), page);
  await expect(large).rejects.toEqual(refusal);
  expect(server.services.files.read('page.html')).toBeNull();
});
