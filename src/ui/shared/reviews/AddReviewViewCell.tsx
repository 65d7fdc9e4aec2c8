/*
 * Sets the review prompt in a padded list row, with a background that the model may choose.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { AddReviewView } from './AddReviewView';

const { constant } = ApplicationConstraints;

export class AddReviewViewCell
  extends ModelCell<AddReviewViewCell, AddReviewViewCell.Props>
  implements AddReviewView.Delegate
{
  addReviewViewOnPressContainer(): void {
    // Both the delegate and its method are optional, and without either nothing happens. The cell
    // passes itself along, so one delegate can serve several rows and tell them apart.
    this.props.delegate?.addReviewViewCellOnPressContainer?.(this);
  }

  override render() {
    const { model, style } = this.props;
    // Only a missing colour turns white; an empty string would be kept.
    const backgroundColor = model.backgroundColor ?? ApplicationStyle.colors.white;
    // Later styles win, so the style from the props can override both the padding and the model's
    // background.
    return (
      <View style={[styles.row, { backgroundColor }, style]}>
        <AddReviewView model={model.addReview} delegate={this} />
      </View>
    );
  }
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: constant.x16, paddingVertical: constant.x8 },
});

export namespace AddReviewViewCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    /**
     * Optional, so a delegate may leave it out.
     */
    addReviewViewCellOnPressContainer?(cell: AddReviewViewCell): void;
  }

  export class Model {
    cellInterface?: AddReviewViewCell;

    constructor(
      public addReview: AddReviewView.Model,
      public backgroundColor?: string,
    ) {}
  }
}
