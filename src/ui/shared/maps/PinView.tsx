import { PureComponent } from 'react';
import type { ImageRequireSource } from 'react-native';
import { MapMarker } from '@/platform/views/MapView';
import type { MapCoordinate } from '@/platform/views/MapView.types';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const HIT_SLOP = 4;

/** On phones a pin takes the taps from those below it, also when it does nothing. */
enum Height {
  still,
  pressable,
  selected,
}

/** A pin on a map. Without another picture it marks a chosen place. */
export class PinView extends PureComponent<PinView.Props> {
  private readonly onPress = () => {
    const { id, onPress } = this.props;
    if (id) onPress?.(id);
  };

  override render() {
    const { id, name, location, image, isSelected, onPress } = this.props;
    return (
      <MapMarker
        identifier={id && `pin ${id}`}
        name={name}
        coordinate={location}
        image={image ?? ApplicationStyle.images.locationPinIcon}
        zIndex={isSelected ? Height.selected : onPress ? Height.pressable : Height.still}
        hitSlop={HIT_SLOP}
        onPress={onPress && this.onPress}
      />
    );
  }
}

export namespace PinView {
  export interface Props {
    id?: string;
    name?: string;
    location: MapCoordinate;
    image?: ImageRequireSource;
    /** Lies above the others. */
    isSelected?: boolean;
    onPress?(id: string): void;
  }
}
