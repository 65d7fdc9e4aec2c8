/*
 * Draws a GeoJSON outline as a map shape with a stroke of fixed width, and reports a tap with the
 * outline's id.
 */
import type { FeatureCollection } from 'geojson';
import { PureComponent } from 'react';
import { MapShape } from '@/platform/views/MapView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';

const { colors } = ApplicationStyle;

const STROKE_WIDTH = 2;

/** The outline of a water on a map. Without another colour it is the one that all is about. */
export class OutlineView extends PureComponent<OutlineView.Props> {
  private readonly onPress = () => {
    const { id, onPress } = this.props;
    // An outline without an id has nothing to report, so its tap is dropped.
    if (id) onPress?.(id);
  };

  override render() {
    const { id, name, outline, onPress } = this.props;
    const { fillColor = colors.mapWaterFillColor, strokeColor = colors.secondaryLight } =
      this.props;
    // With the id `w1` the identifier is `outline w1`, which keeps it apart from the `pin w1` of a
    // `PinView`. The shape gets a press handler only if the owner passed one.
    return (
      <MapShape
        identifier={id && `outline ${id}`}
        name={name}
        geojson={outline}
        fillColor={fillColor}
        strokeColor={strokeColor}
        strokeWidth={STROKE_WIDTH}
        onPress={onPress && this.onPress}
      />
    );
  }
}

export namespace OutlineView {
  export interface Props {
    id?: string;
    name?: string;
    outline: FeatureCollection;
    fillColor?: string;
    strokeColor?: string;
    onPress?(id: string): void;
  }
}
