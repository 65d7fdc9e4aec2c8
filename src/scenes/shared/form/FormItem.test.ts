import { OperationError } from '@/core/OperationError';
import { Image } from '@/data/models/Image';
import { ImageService } from '@/data/services/images/ImageService';
import { ImageTask } from '@/data/services/images/ImageTask';
import type { Changes } from '@/data/services/shared/entries';
import { FormItem } from './FormItem';

interface Fields {
  images: Image[];
  description: string | undefined;
}

const photos = (names: string) => [...names].map((name) => new Image(name));
const namesOf = (images: Image[] = []) => images.map(({ uuid }) => uuid).join('');

/** "ab Salut" has two photos and a text. Those from "x" on were picked in the form. */
function fieldsOf(state: string): Fields {
  const [names = '', description] = state.split(' ');
  const images = photos(names);
  for (const photo of images) if (photo.uuid >= 'x') photo.uri = photo.uuid;
  return { images, description };
}

const stateOf = ({ images, description }: Fields) => `${namesOf(images)} ${description}`;

/** Where the item is kept. Others may write there, too. */
class Backend {
  isSilent = false;
  changes: Changes<Fields> = {};

  constructor(public stored: Fields | undefined) {}

  async fetch() {
    if (!this.stored) throw OperationError.objectNotFound;
    return this.stored;
  }

  async update(edit: (stored: Fields) => Changes<Fields>) {
    const stored = await this.fetch();
    this.changes = edit(stored);
    const { images = stored.images, description = stored.description } = this.changes;
    await this.add({ images: images ?? [], description: description ?? undefined });
  }

  async add(fields: Fields) {
    if (this.isSilent) throw OperationError.noInternetConnection;
    this.keep(fields);
  }

  keep({ images, description }: Fields) {
    this.stored = { images: photos(namesOf(images)), description };
  }
}

function openForm(opened?: Fields) {
  const backend = new Backend(opened);
  const item = new FormItem<Fields>(ImageService.Folder.posts, 'p', {
    fetch: () => backend.fetch(),
    update: (edit) => backend.update(edit),
    ...(!opened && { add: (fields) => backend.add(fields) }),
  });
  if (opened) item.open(opened);
  return { backend, item };
}

let sent: string;
const uploadImage = jest.spyOn(ImageTask.prototype, 'uploadImage');
beforeEach(() => {
  sent = '';
  uploadImage.mockImplementation(async ({ image }) => void (sent += image.uuid));
});

/** What the last press writes, of all that the form held at one. */
async function edit(stored: Image[], opened: Fields, ...presses: Fields[]) {
  const { backend, item } = openForm(opened);
  for (const fields of presses) {
    backend.stored = { images: stored, description: undefined };
    await item.save(fields, false);
  }
  return backend.changes;
}

test.each([
  ['stay when they came from another phone', 'a', ['ax'], 'ab', 'axb'],
  ['all stay when there are more than three', 'ab', ['abx'], 'abc', 'abxc'],
  ['stay away when another phone removed them', 'ab', ['abx'], 'b', 'bx'],
  ['leave their place to others', 'ab', ['axy'], 'abc', 'axyc'],
  ['leave it also when they are gone already', 'abc', ['xbc'], 'bc', 'xbc'],
  ['are added once by two presses', 'a', ['ax', 'ax'], 'ax', 'ax'],
  ['go when a press that failed had added them', 'a', ['ax', 'a'], 'ax', 'a'],
  ['stay removed, whichever press arrived', 'abc', ['ab', 'abx'], 'abc', 'abx'],
])('photos %s', async (_, opened, presses, stored, expected) => {
  const changes = await edit(photos(stored), fieldsOf(opened), ...presses.map(fieldsOf));
  expect(namesOf(changes.images ?? [])).toBe(expected);
});

test.each([
  ['what was not changed', 'Salut', ['Salut'], {}],
  ['a text that was typed and emptied', undefined, [''], {}],
  ['an emptied text', 'Salut', [''], { description: '' }],
  ['what an earlier press sent', 'Salut', ['Bună', 'Bună'], { description: 'Bună' }],
  ['what was put back after it', 'Salut', ['Bună', 'Salut'], { description: 'Salut' }],
])('of a text: %s', async (_, opened, presses, expected) => {
  const form = (description?: string) => ({ images: photos('a'), description });
  expect(await edit(photos('b'), form(opened), ...presses.map(form))).toEqual(expected);
});

test('photos are sent one after the other', async () => {
  const steps: string[] = [];
  uploadImage.mockImplementation(async ({ image }) => {
    steps.push(image.uuid);
    await new Promise((resolve) => setTimeout(resolve));
    steps.push('sent');
  });
  await openForm().item.save(fieldsOf('xy'), false);
  expect(steps).toEqual(['x', 'sent', 'y', 'sent']);
});

const UNCHANGED = 'unchanged';
const DELETED = 'deleted';

// Of the presses, those with a "?" never arrived; the others only got no answer.
test.each([
  ['new: what was corrected since stays', undefined, ['x Doi'], 'xa Trei', 'xa Trei', 'x'],
  ['new: a photo that was removed stays away', undefined, ['xy Doi'], 'x Doi', 'x Doi', 'xy'],
  ['new: the last press counts', undefined, ['x Doi', 'xy Trei?'], UNCHANGED, 'xy Trei', 'xyy'],
  ['new: only beside what is newer', undefined, ['x 2', 'xy 3?'], 'xa 4', 'xya 4', 'xyy'],
  ['new: what is missing is written whole', undefined, ['x Doi'], DELETED, 'x Doi', 'xx'],
  ['edited: what was corrected since stays', 'ab Unu', ['ax Doi'], 'axc Trei', 'axc Trei', 'x'],
  ['edited: what never arrived is written', 'ab Unu', ['ax Doi?'], UNCHANGED, 'ax Doi', 'xx'],
  ['edited: only beside what is newer', 'ab Unu', ['abx Doi?'], 'b Trei', 'bx Trei', 'xx'],
])('a retry of something %s', async (_, opened, presses, since, expected, photosSent) => {
  const { backend, item } = openForm(opened === undefined ? undefined : fieldsOf(opened));
  let last = fieldsOf('');
  for (const press of presses) {
    last = fieldsOf(press.replace('?', ''));
    backend.isSilent = press.endsWith('?');
    await item.save(last, false).catch(() => {});
  }
  backend.isSilent = false;
  if (since === DELETED) backend.stored = undefined;
  else if (since !== UNCHANGED) backend.keep(fieldsOf(since));
  await item.save(last, true);
  expect([backend.stored && stateOf(backend.stored), sent]).toEqual([expected, photosSent]);
});

test('a retry brings nothing back that was there to edit, and sends no photo without need', async () => {
  const edited = openForm(fieldsOf('a Unu'));
  edited.backend.stored = undefined;
  await expect(edited.item.save(fieldsOf('ax Doi'), true)).rejects.toBe(
    OperationError.objectNotFound,
  );
  expect(sent).toBe('');

  const { item } = openForm();
  uploadImage.mockImplementationOnce(async () => void (sent += 'x'));
  uploadImage.mockRejectedValueOnce(OperationError.noInternetConnection);
  const fields = fieldsOf('xy Doi');
  await expect(item.save(fields, false)).rejects.toBe(OperationError.noInternetConnection);
  await item.save(fields, true);
  expect(sent).toBe('xy');
});

test('who saves again after the item was deleted elsewhere has its photos back, too', async () => {
  const { backend, item } = openForm();
  const fields = fieldsOf('x Doi');
  await item.save(fields, false);
  backend.stored = undefined;
  await item.save(fields, false);
  expect(sent).toBe('xx');
  await item.save(fields, false);
  expect(sent).toBe('xx');
});
