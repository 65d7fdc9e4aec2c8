import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ModelCell } from '../base/ModelCell';
import { ApplicationStyle } from '../styles/ApplicationStyle';
import { LocationVisibilityView } from './LocationVisibilityView';

export class LocationVisibilityCell
  extends ModelCell<LocationVisibilityCell, LocationVisibilityCell.Props>
  implements LocationVisibilityView.Delegate
{
  locationVisibilityViewOnPressAction(
    _: LocationVisibilityView,
    type: LocationVisibilityView.Action.Type,
  ): void {
    this.props.delegate?.locationVisibilityCellOnPressAction(this, type);
  }

  override render() {
    const { model, style } = this.props;
    return (
      <View style={[{ backgroundColor: ApplicationStyle.colors.white }, style]}>
        <LocationVisibilityView model={model.view} delegate={this} />
      </View>
    );
  }
}

export namespace LocationVisibilityCell {
  export interface Props {
    model: Model;
    delegate?: Delegate;
    style?: StyleProp<ViewStyle>;
  }

  export interface Delegate {
    locationVisibilityCellOnPressAction(
      cell: LocationVisibilityCell,
      type: LocationVisibilityView.Action.Type,
    ): void;
  }

  export class Model {
    cellInterface?: LocationVisibilityCell;

    constructor(public view: LocationVisibilityView.Model) {}
  }
}
