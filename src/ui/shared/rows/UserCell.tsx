/*
 * Draws a person in a row: avatar, name, optional username and points, an optional rank and an
 * optional button. The row consists of two neighbours, a touchable part for the person and the
 * button beside it, so a press on the button isn't one on the person. Both report the model's id,
 * one to onPress and the other to onPressButton. render leaves out what is undefined in the model
 * and has separate methods for name, rank and button.
 */
import { type ImageRequireSource, StyleSheet, View } from 'react-native';
import { commaSeparated } from '@/core/helpers/commaSeparated';
import { fill } from '@/core/helpers/fill';
import { CellModel } from '@/ui/kit/base/CellModel';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { ImageTitleButton } from '@/ui/kit/buttons/ImageTitleButton';
import { AvatarImageView } from '@/ui/kit/images/AvatarImageView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { AttributedText } from '@/ui/kit/text/AttributedText';
import { TextView } from '@/ui/kit/text/TextView';
import { SentenceView } from './SentenceView';

const { constant } = ApplicationConstraints;

/** Somebody in a list. All of the row leads to them, but for the button at its end. */
export class UserCell extends ModelCell<UserCell, UserCell.Props> {
  private readonly style = ComponentsStyle.instance.userCell();

  /**
   * Outside a search the name is one text in nameStyle. With a searchedText, highlightedText gets
   * foundNameStyle for the name and foundTextStyle for the match, and SentenceView lets the pieces
   * wrap as one text.
   */
  private renderName() {
    const { name, searchedText } = this.props.model;
    const { nameStyle, foundNameStyle, foundTextStyle } = this.style;
    if (searchedText === undefined) return <TextView style={nameStyle}>{name}</TextView>;
    const texts = AttributedText.highlightedText(
      name,
      foundNameStyle,
      searchedText,
      foundTextStyle,
    );
    return <SentenceView texts={texts} />;
  }

  /**
   * Called only for a defined rank, so a rankImage without a rank isn't shown. The medal stands
   * before the rank's text and doesn't replace it.
   */
  private renderRank() {
    const { rank, rankImage } = this.props.model;
    return (
      <View style={styles.rank}>
        {rankImage !== undefined && (
          <PictureView source={rankImage} resizeMode="contain" style={styles.medal} />
        )}
        <TextView style={this.style.rankStyle}>{rank}</TextView>
      </View>
    );
  }

  /**
   * Takes the title as an argument because render has already ruled out undefined. The model is
   * built anew each time and so follows isButtonLoading. aria-valuetext adds the person's name,
   * since several rows can have the same title. Without an id a press does nothing; isDisabled
   * isn't asked here, as it concerns the person's part alone.
   */
  private renderButton(title: string) {
    const { model, onPressButton } = this.props;
    const { id } = model;
    const button = fill(new ImageTitleButton.Model(), {
      title: new AttributedText(title, this.style.buttonTitleStyle),
      borderColor: this.style.buttonBorderColor,
      borderWidth: constant.x1,
      borderRadius: constant.x8,
      activityIndicatorColor: this.style.buttonActivityIndicatorColor,
      contentMarginStart: constant.x16,
      contentMarginEnd: constant.x16,
      isLoading: model.isButtonLoading,
    });
    return (
      <ImageTitleButton
        model={button}
        aria-valuetext={model.name}
        onPress={() => id && onPressButton?.(id)}
        style={styles.button}
      />
    );
  }

  /**
   * The person's part gets a handler only with an onPress, an id and a model that isn't disabled,
   * and undefined otherwise. Its label joins name, points and rank; the username isn't in it.
   */
  override render() {
    const { model, onPress } = this.props;
    const { id } = model;
    return (
      <View style={[styles.row, { backgroundColor: this.style.backgroundColor }]}>
        <TouchablePart
          accessibilityLabel={commaSeparated(model.name, model.points, model.rank)}
          onPress={onPress && id && !model.isDisabled ? () => onPress(id) : undefined}
          style={[styles.person, model.buttonTitle !== undefined && styles.besideButton]}
        >
          <AvatarImageView model={model.avatar} />
          <View style={styles.texts}>
            {this.renderName()}
            {model.username !== undefined && (
              <TextView style={this.style.usernameStyle}>{model.username}</TextView>
            )}
            {model.points !== undefined && (
              <TextView style={this.style.pointsStyle}>{model.points}</TextView>
            )}
          </View>
          {model.rank !== undefined && this.renderRank()}
        </TouchablePart>
        {model.buttonTitle !== undefined && this.renderButton(model.buttonTitle)}
      </View>
    );
  }
}

/**
 * besideButton narrows the person's end padding from x16 to x8, as paddingEnd beats
 * paddingHorizontal. The button's marginEnd then brings x16 back at the edge of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  person: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: constant.x8,
    paddingHorizontal: constant.x16,
    paddingVertical: constant.x8,
  },
  besideButton: { paddingEnd: constant.x8 },
  texts: { flex: 1 },
  rank: { flexDirection: 'row', alignItems: 'center', gap: constant.x8 },
  medal: { width: constant.x16, height: constant.x16 },
  button: { height: constant.x40, marginEnd: constant.x16 },
});

export namespace UserCell {
  export interface Props {
    model: Model;
    onPress?(id: string): void;
    onPressButton?(id: string): void;
  }

  export class Model extends CellModel<UserCell> {
    /** Told with every tap. */
    readonly id?: string;
    readonly name?: string;
    readonly username?: string;
    /** What somebody has achieved, in words. */
    readonly points?: string;
    /** Where people are searched for: it stands out in the name. */
    readonly searchedText?: string;
    /** One's own row leads nowhere. */
    readonly isDisabled: boolean = false;
    readonly rank?: string;
    /** The medal of the first three. */
    readonly rankImage?: ImageRequireSource;
    /**
     * Decides on its own whether there is a button: without a title, isButtonLoading has no
     * effect.
     */
    readonly buttonTitle?: string;
    readonly isButtonLoading: boolean = false;

    constructor(readonly avatar: AvatarImageView.Model) {
      super();
    }
  }
}
