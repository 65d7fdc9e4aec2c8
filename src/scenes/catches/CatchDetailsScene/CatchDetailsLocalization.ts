import { localizedTexts } from '@/localization/localizedTexts';

export class CatchDetailsLocalization {
  static readonly instance = localizedTexts({
    title: 'Catch.details.scene.title',
    readAllCommentsText: 'Catch.details.scene.read.all.comments.text',
    commentInputPlaceholder: 'Catch.details.scene.comment.input.placeholder',
    noCommentsText: 'Catch.details.scene.no.comments.text',
  });
}
