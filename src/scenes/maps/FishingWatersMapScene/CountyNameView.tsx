import { PureComponent } from 'react';
import type { Location } from '@/data/models/Location';
import { MapMarker } from '@/platform/views/MapView';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';

const { colors, fonts } = ApplicationStyle;

/** On phones a name takes the taps from the county below it, so it stands for the county. */
export class CountyNameView extends PureComponent<CountyNameView.Props> {
  private readonly onPress = () => this.props.onPress(this.props.id);

  override render() {
    const { id, name, text, location } = this.props;
    return (
      <MapMarker
        identifier={`name ${id}`}
        name={name}
        coordinate={location}
        isCentered
        onPress={this.onPress}
      >
        <TextView style={style}>{text}</TextView>
      </MapMarker>
    );
  }
}

const style = {
  ...textStyle(colors.white, fonts.bold, 13),
  textShadowColor: colors.primaryDarker,
  textShadowOffset: { width: 2, height: 2 },
  textShadowRadius: 2,
};

export namespace CountyNameView {
  export interface Props {
    id: string;
    name: string;
    /** Its abbreviation, where the name has no room. */
    text: string;
    location: Location;
    onPress(id: string): void;
  }
}
