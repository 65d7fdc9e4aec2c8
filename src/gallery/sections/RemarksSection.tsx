/*
 * Puts comment, comment input and review components on one page, with models built once at module
 * load. Most presses just go to `tell`. Three handlers change a model instead, through `redraw`:
 * one marks the comment as loading, and the other two keep the typed text on the input's model,
 * which is where sending reads it from.
 */
import { fill } from '@/core/helpers/fill';
import { redraw } from '@/ui/kit/base/redraw';
import { FirstCommentButton } from '@/ui/shared/comments/FirstCommentButton';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { CommentCell } from '@/ui/shared/comments/CommentCell';
import { CommentInputView } from '@/ui/shared/comments/CommentInputView';
import { AddReviewView } from '@/ui/shared/reviews/AddReviewView';
import { ReviewCell } from '@/ui/shared/reviews/ReviewCell';
import { LastEvent, tell } from '../LastEvent';
import { sampleImage } from '../samplePhoto';
import { Sample, Samples } from '../Samples';

const { Dimension } = ComponentsStyle.AvatarImageView;

/**
 * Builds a new model on each call, so the comments, inputs and review have no avatar model in
 * common, though they show the same picture.
 */
function avatar(dimension = Dimension.medium) {
  return new AvatarImageView.Model(dimension, sampleImage(5));
}

const comment = fill(new CommentCell.Model(avatar()), {
  id: 'comment',
  name: 'Maria Ionescu',
  text: 'Felicitări! Cu ce momeală l-ai prins? Noi am stat toată noaptea la Snagov și nimic.',
  timeAgo: 'Acum 12 minute',
});

/** As the last comment shows under a catch: the whole of it leads to the comments. */
const preview = fill(new CommentCell.Model(avatar()), {
  id: 'preview',
  name: 'Ion',
  text: 'Frumos!',
  timeAgo: 'Acum',
});

/**
 * Typing changes this model. `inputLink` repeats the placeholder in a model of its own, so the
 * text typed here does not turn up in the sample that leads to the comments.
 */
const input = fill(new CommentInputView.Model(avatar(Dimension.small)), {
  placeholder: 'Scrie un comentariu...',
});

const inputLink = fill(new CommentInputView.Model(avatar(Dimension.small)), {
  placeholder: 'Scrie un comentariu...',
});

const review = fill(new ReviewCell.Model(avatar()), {
  id: 'review',
  name: 'Andrei Munteanu',
  rating: '4,0',
  text: 'Apă curată, pontoane noi, crap mult.\nSâmbăta e aglomerat: veniți devreme.',
  timeAgo: 'Acum 2 zile',
  images: [sampleImage(1), sampleImage(2), sampleImage(3)],
});

/**
 * The flag is not set back here, so one press leaves the comment in its loading state for as long
 * as the module lives.
 */
function markLoading() {
  redraw(comment, { isMoreLoading: true });
}

/**
 * The input's text lives on the model, so each change has to be written back for `send` to find
 * it.
 */
function write(text: string) {
  redraw(input, { text });
}

function send() {
  // Must run before the text is cleared, or the message would have nothing after "sent: ".
  tell(`sent: ${input.text}`);
  write('');
}

export function RemarksSection() {
  return (
    <Samples>
      <LastEvent />
      <Sample title="Comment">
        <CommentCell
          model={comment}
          onPressAuthor={(id) => tell(`name of ${id}`)}
          onPressMore={markLoading}
        />
      </Sample>
      <Sample title="Last comment">
        <CommentCell model={preview} onPress={(id) => tell(`row of ${id}`)} />
        <CommentInputView model={inputLink} onPress={() => tell('comments')} />
      </Sample>
      <Sample title="No comment yet">
        <FirstCommentButton
          title="Adaugă primul comentariu"
          onPress={() => tell('first comment')}
        />
      </Sample>
      <Sample title="Writing">
        <CommentInputView model={input} onChangeText={write} onPressSend={send} />
      </Sample>
      <Sample title="Review">
        <ReviewCell
          model={review}
          onPressAuthor={(id) => tell(`name of ${id}`)}
          onPressMore={(id) => tell(`more of ${id}`)}
          onPressImage={(id, index) => tell(`photo ${index} of ${id}`)}
        />
        <AddReviewView onPress={() => tell('add a review')} />
      </Sample>
    </Samples>
  );
}
