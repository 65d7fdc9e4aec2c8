import type { FeatureCollection } from 'geojson';
import { StyleSheet, View } from 'react-native';
import type { Location } from '@/data/models/Location';
import type { Region } from '@/data/models/Region';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { MapView } from '@/platform/views/MapView';
import { ModelView } from '@/ui/kit/base/ModelView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { BannerView } from '../cards/BannerView';
import { SearchTextDisclosureView } from '../rows/SearchTextDisclosureView';
import { TitleRowModel } from '../rows/TitleRowModel';
import { OutlineView } from './OutlineView';
import { PinView } from './PinView';

const { constant } = ApplicationConstraints;

/** A small map under the name of its water. */
export class TitleMapView
  extends ModelView<TitleMapView, TitleMapView.Props>
  implements SearchTextDisclosureView.Delegate
{
  private readonly style = ComponentsStyle.instance.titleMapView();

  searchTextDisclosureViewOnPressContainer(): void {
    this.props.delegate?.titleMapViewOnPressTitle?.(this);
  }

  private renderMap() {
    const { region, geometry, location, isMapEnabled } = this.props.model;
    return (
      <MapView
        type="terrain"
        region={region}
        showsUserLocation
        gesturesEnabled={isMapEnabled}
        style={StyleSheet.absoluteFill}
      >
        {geometry?.show && geometry.geometry && <OutlineView outline={geometry.geometry} />}
        {location?.show && location.location && <PinView location={location.location} />}
      </MapView>
    );
  }

  private renderEmptyState() {
    const { emptyStateImage, emptyStateImageSize, emptyStateBackgroundColor } = this.style;
    return (
      <View style={[styles.emptyState, { backgroundColor: emptyStateBackgroundColor }]}>
        <PictureView
          source={emptyStateImage}
          resizeMode="contain"
          style={{ width: emptyStateImageSize, height: emptyStateImageSize }}
        />
        <TextView style={this.style.emptyStateTextStyle}>
          {ApplicationLocalization.instance.chooseLocationTitle}
        </TextView>
      </View>
    );
  }

  private banner(): BannerView.Model {
    const { secretLocationTitle, visibleLocationTitle } = ApplicationLocalization.instance;
    const look = this.props.model.showSecretLocation
      ? {
          text: secretLocationTitle,
          image: this.style.secretLocationImage,
          backgroundColor: this.style.secretLocationBackgroundColor,
        }
      : {
          text: visibleLocationTitle,
          image: this.style.visibleLocationImage,
          backgroundColor: this.style.visibleLocationBackgroundColor,
        };
    const imageTintColor = ApplicationStyle.colors.white;
    return Object.assign(new BannerView.Model(), { isDisabled: true, imageTintColor, ...look });
  }

  override render() {
    const { model, delegate } = this.props;
    const { backgroundColor, mapHeight, borderRadius } = this.style;
    return (
      <View style={{ backgroundColor }}>
        <SearchTextDisclosureView
          model={SearchTextDisclosureView.Model.of(model)}
          delegate={this}
        />
        <TouchableView
          accessibilityLabel={ApplicationLocalization.instance.locationAccessibilityLabel}
          onPress={() => delegate?.titleMapViewOnPressMap?.(this)}
          style={[styles.map, { height: mapHeight, borderRadius }]}
        >
          {this.renderMap()}
          {model.showEmptyState ? (
            this.renderEmptyState()
          ) : (
            <BannerView model={this.banner()} style={styles.banner} />
          )}
        </TouchableView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  map: { marginHorizontal: constant.x16, marginBottom: constant.x8, overflow: 'hidden' },
  emptyState: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  banner: { position: 'absolute', bottom: constant.x8, end: constant.x8 },
});

export namespace TitleMapView {
  export interface Props {
    model: Model;
    delegate?: Delegate;
  }

  export interface Delegate {
    titleMapViewOnPressTitle?(view: TitleMapView): void;
    titleMapViewOnPressMap?(view: TitleMapView): void;
  }

  /** The outline of the water. */
  export class GeometryModel {
    show = false;
    geometry?: FeatureCollection;
  }

  /** The pin. */
  export class LocationModel {
    show = false;
    location?: Location;
  }

  export class Model extends TitleRowModel {
    region?: Region;
    geometry?: GeometryModel;
    location?: LocationModel;
    showSecretLocation = false;
    /** No place is chosen yet. */
    showEmptyState = false;
    isMapEnabled = false;
    viewInterface?: TitleMapView;

    constructor(title: string | undefined) {
      super();
      this.title = title;
    }
  }
}
