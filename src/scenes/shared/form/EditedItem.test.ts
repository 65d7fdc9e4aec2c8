import { Image } from '@/data/models/Image';
import { ImageService } from '@/data/services/images/ImageService';
import { EditedItem } from './EditedItem';

interface Fields {
  images: Image[];
  description: string | undefined;
}

const photos = (names: string) => [...names].map((name) => new Image(name));

/** What the last press writes, of all that the form held at one. */
async function edit(stored: Image[], opened: Fields, ...presses: Fields[]) {
  const item = new EditedItem<Fields>(ImageService.Folder.posts, 'p');
  item.open(opened);
  const edits = await Promise.all(presses.map((fields) => item.send(fields)));
  return edits.at(-1)?.({ images: stored });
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
  const form = (names: string) => ({ images: photos(names), description: undefined });
  const changes = await edit(photos(stored), form(opened), ...presses.map(form));
  expect(changes?.images?.map(({ uuid }) => uuid).join('')).toBe(expected);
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
