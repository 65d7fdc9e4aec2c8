/*
 * Checks that the queue repeats an event whose removal could not be written, and then goes on with
 * the next one.
 */
import { Database } from './Database';
import { EventQueue } from './EventQueue';

test('an event that a full disk keeps from being ticked off is repeated later', async () => {
  const database = new Database(null);
  const paths: string[] = [];
  const events = new EventQueue(database, async (_id, event) => {
    if (event.kind === 'upload') paths.push(event.path);
  });
  const log = jest.spyOn(console, 'error').mockReturnValue();
  database.write(events.rowsFor([{ kind: 'upload', path: 'a' }]));
  // Replaced after the first event was stored, so the one write that fails is its removal. The
  // queue pauses until `rowsFor` starts it again.
  jest.spyOn(database, 'write').mockImplementationOnce(() => {
    throw new Error('ENOSPC');
  });
  await events.settle();
  database.write(events.rowsFor([{ kind: 'upload', path: 'b' }]));
  await events.settle();
  expect(paths).toEqual(['a', 'a', 'b']);
  expect(database.tables.events.size).toBe(0);
  log.mockRestore();
});
