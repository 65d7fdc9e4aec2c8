import { fill } from '@/core/helpers/fill';
import { Experience } from '@/data/models/Experience';
import type { User } from '@/data/models/User';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { localizedTimeAgo } from '@/localization/localizedTimeAgo';
import { ListPresenter } from '@/scenes/shared/list/ListPresenter';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { UserPresenter } from '@/ui/shared/presenters/UserPresenter';
import { awards } from '../shared/awards';
import { MyExperiencesCell } from './MyExperiencesCell';
import { MyExperiencesLocalization } from './MyExperiencesLocalization';
import { MyExperiencesStyle } from './MyExperiencesStyle';

const { Type } = Experience;
const texts = ApplicationLocalization.instance;

/** Nothing else wins points yet. */
const SENTENCES: Partial<Record<Experience.Type, string>> = {
  [Type.inviteUser]: texts.experienceInviteUserTypeText,
  [Type.addCatch]: texts.experienceAddCatchTypeText,
  [Type.addPost]: texts.experienceAddPostTypeText,
  [Type.addFishingSpot]: texts.experienceAddFishingSpotTypeText,
  [Type.addReview]: texts.experienceAddReviewTypeText,
};

export class MyExperiencesPresenter extends ListPresenter<Experience, MyExperiencesCell.Model> {
  protected override readonly noMoreItemsText = MyExperiencesLocalization.instance.noMoreItemsText;
  private readonly userPresenter = new UserPresenter();

  protected override newCell(experience: Experience) {
    const { type, user, createdAt } = experience;
    const sentence = type && SENTENCES[type];
    const award = type && sentence ? awards[type] : undefined;
    return fill(new MyExperiencesCell.Model(experience), {
      image: award?.image,
      points: texts.experiencePointsWonText(award?.points ?? 0),
      texts: [...(type === Type.inviteUser ? this.nameOf(user) : []), ...plain(sentence)],
      timeAgo: localizedTimeAgo(createdAt),
    });
  }

  /** Who came by the invitation. */
  private nameOf(user: User | undefined): AttributedText[] {
    const { boldTextStyle } = MyExperiencesStyle.instance.experienceCell;
    const name = this.userPresenter.name(user);
    return name ? [new AttributedText(name, boldTextStyle), ...plain(' ')] : [];
  }
}

function plain(text = ''): AttributedText[] {
  return [new AttributedText(text, MyExperiencesStyle.instance.experienceCell.textStyle)];
}
