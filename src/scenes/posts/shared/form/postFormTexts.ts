import { localizedTexts } from '@/localization/localizedTexts';

export type PostFormTexts = ReturnType<typeof postFormTexts>;

/** What both forms say, each in words of its own. */
export function postFormTexts(key: 'Add.post.scene' | 'Edit.post.scene') {
  return localizedTexts({
    title: `${key}.title`,
    descriptionTitle: `${key}.description.title`,
    descriptionPlaceholder: `${key}.description.placeholder`,
    noDescriptionError: `${key}.no.description.error`,
  });
}
