import { generateUuid } from '@/core/helpers/identifiers';
import type { User } from '@/data/models/User';
import type { ListCallbacks } from '@/data/services/shared/ListChanges';
import type { Phone } from './openPhone';

export async function register({ tasks }: Phone, firstName: string): Promise<User> {
  const email = `${firstName}@example.ro`;
  const account = await tasks.authenticationTask().register({ email, password: 'secret1' });
  return tasks.userTask().createUser({ id: account.uuid, email, firstName });
}

export const idOf = ({ uuid }: { uuid?: string }) => uuid ?? '';

/** Keeps what a list tells, as a screen does. */
export function hold<Item extends { uuid?: string }>() {
  const items = new Map<string, Item>();
  const callbacks: ListCallbacks<Item> = {
    success({ added, updated, deleted }) {
      for (const item of [...added, ...updated]) items.set(idOf(item), item);
      for (const item of deleted) items.delete(idOf(item));
    },
    failure() {},
  };
  return { items, callbacks };
}

/** What somebody writes now. */
export function written<
  Item extends { uuid?: string; createdAt?: Date; updatedAt?: Date; user?: User },
>(item: Item, user: User, fields: Partial<Item>): Item {
  const now = new Date();
  return Object.assign(
    item,
    { uuid: generateUuid(), createdAt: now, updatedAt: now, user },
    fields,
  );
}
