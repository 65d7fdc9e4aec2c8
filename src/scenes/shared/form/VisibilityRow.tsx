import { PureComponent } from 'react';
import { LocationVisibilityCell } from '@/ui/kit/forms/LocationVisibilityCell';
import { LocationVisibilityView } from '@/ui/kit/forms/LocationVisibilityView';
import type { FormPlace } from './FormPlace';

/** The choice whether others see the exact place. */
export class VisibilityRow
  extends PureComponent<VisibilityRow.Props>
  implements LocationVisibilityCell.Delegate
{
  locationVisibilityCellOnPressAction(_: unknown, type: LocationVisibilityView.Action.Type) {
    this.props.place.shouldUpdateVisibility(type);
  }

  override render() {
    const { isLocationVisible, isDisabled = false } = this.props;
    const view = new LocationVisibilityView.Model();
    Object.assign(view.reveal, { isSelected: isLocationVisible, isDisabled });
    Object.assign(view.hide, { isSelected: !isLocationVisible, isDisabled });
    return (
      <LocationVisibilityCell model={new LocationVisibilityCell.Model(view)} delegate={this} />
    );
  }
}

export namespace VisibilityRow {
  export interface Props {
    isLocationVisible: boolean;
    isDisabled?: boolean;
    place: FormPlace;
  }
}
