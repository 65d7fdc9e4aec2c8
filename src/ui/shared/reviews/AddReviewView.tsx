import { StyleSheet, View } from 'react-native';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchablePart } from '@/ui/kit/base/TouchablePart';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { constant } = ApplicationConstraints;

/** Asks for a review. The stars are drawn only; they are given on the form. */
export class AddReviewView extends ModelView<AddReviewView, AddReviewView.Props> {
  private readonly style = ComponentsStyle.instance.addReviewView();

  private renderStar = (_: unknown, index: number) => (
    <PictureView
      key={index}
      source={this.style.ratingImage}
      resizeMode="contain"
      tintColor={this.style.ratingImageTintColor}
      style={styles.star}
    />
  );

  override render() {
    const { model, delegate } = this.props;
    const { titleStyle, ratingCount, borderColor, borderStyle, borderWidth, borderRadius } =
      this.style;
    const { addReviewTitle } = ApplicationLocalization.instance;
    return (
      <TouchablePart
        accessibilityLabel={addReviewTitle}
        isDisabled={model.isContainerDisabled}
        onPress={() => delegate?.addReviewViewOnPressContainer?.(this)}
        style={[styles.frame, { borderColor, borderStyle, borderWidth, borderRadius }]}
      >
        <TextView style={titleStyle}>{addReviewTitle}</TextView>
        <View style={styles.stars}>{Array.from({ length: ratingCount }, this.renderStar)}</View>
      </TouchablePart>
    );
  }
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: constant.x8, padding: constant.x16 },
  stars: { flexDirection: 'row', gap: constant.x8 },
  star: { width: constant.x32, height: constant.x32 },
});

export namespace AddReviewView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    addReviewViewOnPressContainer?(view: AddReviewView): void;
  }

  export class Model {
    isContainerDisabled = true;
    viewInterface?: AddReviewView;
  }
}
