import type { TextKey } from '@/localization/localizedStrings';
import { localizedTexts } from '@/localization/localizedTexts';

/** "Catches.scene" for the texts from "Catches.scene.title" to "….no.items.text". */
type ListKey = {
  [Key in TextKey]: Key extends `${infer Start}.no.items.text` ? Start : never;
}[TextKey];

export type ListTexts = ReturnType<typeof listTexts>;

/** All that a screen with one list says. */
export function listTexts(key: ListKey) {
  return localizedTexts({
    title: `${key}.title`,
    noMoreItemsText: `${key}.no.more.items.text`,
    noItemsText: `${key}.no.items.text`,
  });
}
