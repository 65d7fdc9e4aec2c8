import type { ReactNode, Ref } from 'react';
import type { Image } from '@/data/models/Image';
import { FormBlock } from './FormBlock';
import { PhotosRow } from './PhotosRow';
import { TextRow } from './TextRow';

interface Props extends Pick<PhotosRow.Props, 'ownerId' | 'folder'> {
  form: Pick<PhotosRow.Props, 'slots'> & TextRow.Form<'description'>;
  details: { images: Image[]; description?: string };
  texts: { descriptionTitle: string; descriptionPlaceholder: string };
  maxLength: number;
  descriptionRow?: Ref<TextRow<'description'>>;
  /** What else is told, before the description. */
  children?: ReactNode;
}

/** What everybody can show and tell of something: photos and a few words. */
export function StoryBlock({
  form,
  details,
  texts,
  maxLength,
  descriptionRow,
  children,
  ...owner
}: Props) {
  return (
    <FormBlock>
      <PhotosRow {...owner} images={details.images} slots={form.slots} />
      {children}
      <TextRow
        ref={descriptionRow}
        form={form}
        name="description"
        text={details.description}
        title={texts.descriptionTitle}
        placeholder={texts.descriptionPlaceholder}
        maxLength={maxLength}
        multiline
      />
    </FormBlock>
  );
}
