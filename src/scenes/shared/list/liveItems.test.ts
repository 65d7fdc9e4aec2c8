import { subHours } from 'date-fns/subHours';
import { Lifetime } from '@/core/Lifetime';
import { TaskEnvironment } from '@/core/TaskEnvironment';
import { parseComment } from '@/data/models/CommentParser';
import { BaseService } from '@/data/services/shared/BaseService';
import { LiveList } from '@/data/services/shared/LiveList';
import { useLocalBackend } from '../../../../tests/support/useLocalBackend';
import { until } from '../../../../tests/support/until';
import { HeldList } from './HeldList';
import { sourceOf } from './ListSource';

const backend = useLocalBackend();

class Comments extends BaseService {
  protected readonly name = 'Comments';
  readonly list = new LiveList(
    this,
    'Comments',
    parseComment,
    ({ collection }: { collection: string }) => ({ collection }),
  );
}

test.each([
  ['right', 0],
  ['an hour slow', 1],
  ['an hour fast', -1],
])(
  'on a phone whose clock is %s, nothing that comes with the first page is lost',
  async (clock, hours) => {
    const collection = clock;
    const write = (uuid: string) => {
      const fields = { uuid, createdAt: new Date(), text: 'text' };
      backend.server.services.records.commit([{ set: `${collection}/${uuid}`, fields }]);
    };
    const { list: source } = new Comments(TaskEnvironment.production);
    const owner = { listDidChange() {}, listDidUpdateItems() {} };
    const date = subHours(new Date(), hours);
    const lifetime = new Lifetime();
    const list = new HeldList(
      sourceOf(source, { collection }),
      owner,
      { limit: 2, date },
      lifetime,
    );
    const holds = (ids: string) =>
      until(() => list.items.map(({ uuid }) => uuid).join(' ') === ids);
    write('before');
    backend.server.flags.delay = 100;
    list.fetchPage();
    list.open();
    write('meanwhile');
    await until(() => list.pageCount > 0);
    write('after');
    await holds('after meanwhile before');
    backend.server.flags.delay = 0;
    write('later');
    await holds('later after meanwhile before');
    lifetime.end();
  },
);
