/*
 * Checks on a running server that duties stopped by a full disk are made up for once there is room
 * again.
 */
import { DiskError } from './database/DiskError';
import { addCatch, newWorld, TODAY } from './duties/testWorld';
import { lumaroBackend } from './lumaroBackend';
import { MemoryBlobs } from './protocols/files/Blobs';
import { startServer } from './server';

test('what a full disk keeps from following a change follows later', async () => {
  const snapshot = { rows: newWorld().database.rows(), blobs: new MemoryBlobs() };
  const server = await startServer({ backend: lumaroBackend, snapshot });
  const { records } = server.services;
  const log = jest.spyOn(console, 'error').mockReturnValue();

  records.commit([addCatch('c1', 'ana')]);
  // The catch is already stored by now, so only the commits of its duties fail.
  const commit = jest.spyOn(records, 'commit').mockImplementation(() => {
    throw new DiskError('full');
  });
  await server.settle();
  expect(records.get('all_feeds/c1')).toBeNull();

  commit.mockRestore();
  // An unrelated change is enough to bring the catch's duties back.
  records.commit([{ update: 'users/ion', changes: { activeAt: TODAY } }]);
  await server.settle();
  expect(records.get('all_feeds/c1')).not.toBeNull();
  // Exactly 1 shows that the catch was counted, and not twice.
  expect(records.get('users/ana')).toMatchObject({ catchCount: 1 });
  log.mockRestore();
  await server.stop();
});
