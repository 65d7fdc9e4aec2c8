/*
 * Plays the part of the app's page: it gets a token over HTTP, opens a socket with it and watches
 * what arrives or how the socket is closed. The messages are sent from inside, through the
 * server's own push service.
 */
import { WebSocket } from 'ws';
import { type Server, startServer } from '../../server';

let server: Server;
beforeAll(async () => {
  server = await startServer();
});
afterAll(() => server.stop());

async function newToken(): Promise<string> {
  const answer = await fetch(`${server.url}/push/tokens`, { method: 'POST' });
  return (await answer.json()).token;
}

function open(token: string) {
  const page = new WebSocket(`${server.url.replace('http', 'ws')}/push?token=${token}`);
  const titles: string[] = [];
  const closed = new Promise((resolve) => page.on('close', resolve));
  // Listens from the moment it is called, so it must be called before the messages can arrive.
  // Titles add up over several calls on the same page.
  const received = (count: number) =>
    new Promise<string[]>((resolve) => {
      const check = () => titles.length >= count && resolve(titles);
      page.on('message', (text) => {
        titles.push(JSON.parse(text.toString()).title);
        check();
      });
      check();
    });
  return { page, closed, received };
}

test('messages reach the open page, and wait for a closed one', async () => {
  const token = await newToken();
  const send = (title: string) => server.services.push.send(token, { title, body: '', data: {} });
  // No page is open yet, so both messages go to the mailbox.
  send('one');
  send('two');
  const first = open(token);
  expect(await first.received(2)).toEqual(['one', 'two']);
  first.page.close();
  await first.closed;

  const second = open(token);
  // Once the socket is open, the message goes straight to the page and not by way of the mailbox.
  await new Promise((resolve) => second.page.on('open', resolve));
  send('three');
  // It stays open: the server must be able to stop all the same.
  expect(await second.received(1)).toEqual(['three']);
});

test('a deleted token closes its page, and can not be used again', async () => {
  const token = await newToken();
  const { page, closed } = open(token);
  await new Promise((resolve) => page.on('open', resolve));
  await fetch(`${server.url}/push/tokens/${token}`, { method: 'DELETE' });
  expect(await closed).toBe(4404);
  // The socket does open, but with its mailbox gone the server closes it at once.
  expect(await open(token).closed).toBe(4404);
});
