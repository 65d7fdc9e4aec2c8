import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ModelCell } from '@/ui/kit/base/ModelCell';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { AddReviewView } from './AddReviewView';

const { constant } = ApplicationConstraints;

export class AddReviewViewCell<Type = number>
  extends ModelCell<AddReviewViewCell<Type>, AddReviewViewCell.Props<Type>>
  implements AddReviewView.Delegate
{
  addReviewViewOnPressContainer(): void {
    this.props.delegate?.addReviewViewCellOnPressContainer?.(this);
  }

  override render() {
    const { model, style } = this.props;
    const backgroundColor = model.backgroundColor ?? ApplicationStyle.colors.white;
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
  export interface Props<Type = number> {
    model: Model<Type>;
    delegate?: Delegate<Type>;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate<Type = number> {
    addReviewViewCellOnPressContainer?(cell: AddReviewViewCell<Type>): void;
  }

  export class Model<Type = number> {
    cellInterface?: AddReviewViewCell<Type>;

    constructor(
      public addReview: AddReviewView.Model,
      public type: Type,
      public backgroundColor?: string,
    ) {}
  }
}
