import { ApplicationLimits } from '@/core/ApplicationLimits';
import type { User } from '@/data/models/User';
import type { FormField } from '@/scenes/shared/form/FormField';
import { EditProfileLocalization } from './EditProfileLocalization';

const { User: limits } = ApplicationLimits.CharacterCount;
const texts = EditProfileLocalization.fields;

export namespace EditProfileModels {
  export type Details = Pick<
    User,
    'firstName' | 'lastName' | 'username' | 'email' | 'description' | 'avatarImage' | 'coverImage'
  >;

  export type ImageName = 'avatarImage' | 'coverImage';

  /** Nobody goes without these. */
  export type FieldName = 'firstName' | 'lastName' | 'username';

  export const fields: Record<FieldName, FormField<FieldName>> = {
    firstName: { name: 'firstName', texts: texts.firstName, maximumLength: limits.firstName },
    lastName: { name: 'lastName', texts: texts.lastName, maximumLength: limits.lastName },
    username: { name: 'username', texts: texts.username, maximumLength: limits.username },
  };
}
