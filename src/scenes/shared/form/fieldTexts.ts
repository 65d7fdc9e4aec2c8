import type { TextKey } from '@/localization/localizedStrings';
import { localizedTexts } from '@/localization/localizedTexts';

/** "Login.scene.email" for the texts from "Login.scene.email.title" to "….invalid.error". */
type FieldKey = {
  [Key in TextKey]: Key extends `${infer Start}.empty.error` ? Start : never;
}[TextKey];

export type FieldTexts = ReturnType<typeof fieldTexts>;

/** All that a form's field says. */
export function fieldTexts(key: FieldKey) {
  return localizedTexts({
    title: `${key}.title`,
    placeholder: `${key}.placeholder`,
    emptyError: `${key}.empty.error`,
    invalidError: `${key}.invalid.error`,
  });
}
