import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { CommentCell } from '@/ui/shared/comments/CommentCell';
import { CommentInputView } from '@/ui/shared/comments/CommentInputView';
import { CommentInputViewCell } from '@/ui/shared/comments/CommentInputViewCell';
import { CommentView } from '@/ui/shared/comments/CommentView';
import { AddReviewView } from '@/ui/shared/reviews/AddReviewView';
import { AddReviewViewCell } from '@/ui/shared/reviews/AddReviewViewCell';
import { ReviewCell } from '@/ui/shared/reviews/ReviewCell';
import { ReviewView } from '@/ui/shared/reviews/ReviewView';
import { LastEvent, tell } from '../LastEvent';
import { sampleImage } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

const { Dimension } = ComponentsStyle.AvatarImageView;

function avatar(dimension = Dimension.medium) {
  return new AvatarImageView.Model(dimension, sampleImage(5));
}

function disabledAvatar(dimension?: ComponentsStyle.AvatarImageView.Dimension) {
  return Object.assign(avatar(dimension), { isDisabled: true });
}

const comment = Object.assign(new CommentView.Model(avatar()), {
  id: 'comment',
  name: 'Maria Ionescu',
  text: 'Felicitări! Cu ce momeală l-ai prins? Noi am stat toată noaptea la Snagov și nimic.',
  timeAgo: 'Acum 12 minute',
});

/** As the last comment shows under a catch: the whole of it leads to the comments. */
const preview = Object.assign(new CommentView.Model(disabledAvatar()), {
  id: 'preview',
  name: 'Ion',
  text: 'Frumos!',
  timeAgo: 'Acum',
  isContainerDisabled: false,
  isNameDisabled: true,
  isMoreDisabled: true,
});

const input = Object.assign(new CommentInputView.Model(disabledAvatar(Dimension.small)), {
  placeholder: 'Scrie un comentariu...',
  isSendDisabled: true,
  multiline: true,
});

const inputLink = Object.assign(new CommentInputView.Model(disabledAvatar(Dimension.small)), {
  placeholder: 'Scrie un comentariu...',
  isEditable: false,
  isContainerDisabled: false,
  isSendDisabled: true,
});

const review = Object.assign(new ReviewView.Model(avatar()), {
  id: 'review',
  name: 'Andrei Munteanu',
  rating: '4,0',
  text: 'Apă curată, pontoane noi, crap mult.\nSâmbăta e aglomerat: veniți devreme.',
  timeAgo: 'Acum 2 zile',
  images: [sampleImage(1), sampleImage(2), sampleImage(3)],
  showImages: true,
});

const commentDelegate: CommentCell.Delegate = {
  commentCellOnPressContainer: (_, id) => tell(`row of ${id}`),
  commentCellOnPressAvatar: (_, id) => tell(`avatar of ${id}`),
  commentCellOnPressName: (_, id) => tell(`name of ${id}`),
  commentCellOnPressMore: ({ props: { model } }) => {
    model.comment.isMoreLoading = true;
    model.comment.isMoreDisabled = true;
    model.comment.viewInterface?.reload();
  },
};

const inputDelegate: CommentInputViewCell.Delegate = {
  commentInputViewCellOnPressContainer: () => tell('comments'),
  commentInputViewCellOnChangeText(_, text) {
    input.text = text;
    input.isSendDisabled = text === '';
    input.viewInterface?.reload();
  },
  commentInputViewCellOnPressSend() {
    tell(`sent: ${input.text}`);
    input.text = '';
    input.isSendDisabled = true;
    input.viewInterface?.reload();
  },
};

const reviewDelegate: ReviewCell.Delegate = {
  reviewCellOnPressImage: (_, id, index) => tell(`photo ${index} of ${id}`),
};

const addReview = Object.assign(new AddReviewView.Model(), { isContainerDisabled: false });

export function RemarksSection() {
  return (
    <Samples>
      <LastEvent />
      <Sample title="Comment">
        <CommentCell model={new CommentCell.Model(comment)} delegate={commentDelegate} />
      </Sample>
      <Sample title="Last comment">
        <CommentCell model={new CommentCell.Model(preview)} delegate={commentDelegate} />
        <CommentInputViewCell
          model={new CommentInputViewCell.Model(inputLink)}
          delegate={inputDelegate}
        />
      </Sample>
      <Sample title="Writing">
        <CommentInputViewCell
          model={new CommentInputViewCell.Model(input)}
          delegate={inputDelegate}
        />
      </Sample>
      <Sample title="Review">
        <ReviewCell model={new ReviewCell.Model(review)} delegate={reviewDelegate} />
        <AddReviewViewCell
          model={new AddReviewViewCell.Model(addReview)}
          delegate={{ addReviewViewCellOnPressContainer: () => tell('add a review') }}
        />
      </Sample>
    </Samples>
  );
}
