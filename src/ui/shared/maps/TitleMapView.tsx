/*
 * Shows a title row above a still map, with one `onPress` for both. The model decides what lies
 * over the map: the empty state while no place is chosen, else a banner that tells whether the
 * place is secret or visible. Outline and pin are drawn if the model has them. As a pure component
 * it compares the model by reference, so a change needs a new model object; one altered in place
 * doesn't cause a new drawing.
 */
import type { FeatureCollection } from 'geojson';
import { PureComponent } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Location } from '@/data/models/Location';
import type { Region } from '@/data/models/Region';
import { ApplicationLocalization } from '@/localization/ApplicationLocalization';
import { MapView } from '@/platform/views/MapView';
import { TouchableView } from '@/ui/kit/base/TouchableView';
import { PictureView } from '@/ui/kit/images/PictureView';
import { ApplicationConstraints } from '@/ui/kit/styles/ApplicationConstraints';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { ComponentsStyle } from '@/ui/kit/styles/ComponentsStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { BannerView } from '../cards/BannerView';
import { SearchTextDisclosureView } from '../rows/SearchTextDisclosureView';
import { OutlineView } from './OutlineView';
import { PinView } from './PinView';

const { constant } = ApplicationConstraints;

/** A small map under the name of its water. All of it leads to the same place. */
export class TitleMapView extends PureComponent<TitleMapView.Props> {
  private readonly style = ComponentsStyle.instance.titleMapView();

  private renderMap() {
    const { region, outline, pin } = this.props.model;
    // The map fills the touchable around it and has its gestures turned off, as it is there to be
    // tapped as a whole. Outline and pin get neither an id nor an `onPress`, so they report no
    // taps of their own.
    return (
      <MapView
        type="terrain"
        region={region}
        showsUserLocation
        gesturesEnabled={false}
        style={StyleSheet.absoluteFill}
      >
        {outline && <OutlineView outline={outline} />}
        {pin && <PinView location={pin} />}
      </MapView>
    );
  }

  private renderEmptyState() {
    const { emptyStateImage, emptyStateImageSize, emptyStateBackgroundColor } = this.style;
    // Lies over the map, which is rendered in this case too: the style fills the parent, and later
    // siblings are drawn on top.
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

  /**
   * Picks text, picture and colour together, so that they can't disagree. `render` uses the text a
   * second time, for screen readers.
   */
  private banner() {
    const { secretLocationTitle, visibleLocationTitle } = ApplicationLocalization.instance;
    return this.props.model.isSecret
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
  }

  override render() {
    const { model, onPress } = this.props;
    const { backgroundColor, mapHeight, borderRadius } = this.style;
    const { locationAccessibilityLabel, chooseLocationTitle } = ApplicationLocalization.instance;
    // Worked out in either case, but shown and read out only if there is no empty state.
    const banner = this.banner();
    // Screen readers get as the value what others read over the map: the hint to choose a place,
    // or the banner's text. The touchable needs its height set, because map, empty state and
    // banner are positioned absolutely and give it none.
    return (
      <View style={{ backgroundColor }}>
        <SearchTextDisclosureView
          title={model.title}
          isTitleHighlighted={model.isTitleHighlighted}
          showSearch={model.showSearch}
          onPress={onPress}
        />
        <TouchableView
          accessibilityLabel={locationAccessibilityLabel}
          aria-valuetext={model.showEmptyState ? chooseLocationTitle : banner.text}
          onPress={onPress}
          style={[styles.map, { height: mapHeight, borderRadius }]}
        >
          {this.renderMap()}
          {model.showEmptyState ? (
            this.renderEmptyState()
          ) : (
            <BannerView
              {...banner}
              imageTintColor={ApplicationStyle.colors.white}
              style={styles.banner}
            />
          )}
        </TouchableView>
      </View>
    );
  }
}

/**
 * `overflow` cuts the map off at the rounded corners. The banner is anchored to the bottom end, so
 * it changes sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  map: { marginHorizontal: constant.x16, marginBottom: constant.x8, overflow: 'hidden' },
  emptyState: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  banner: { position: 'absolute', bottom: constant.x8, end: constant.x8 },
});

export namespace TitleMapView {
  export interface Props {
    model: Model;
    onPress(): void;
  }

  export interface Model {
    readonly title: string;
    /** The title names a water, and doesn't stand in for one. */
    readonly isTitleHighlighted: boolean;
    readonly showSearch?: boolean;
    /**
     * Needed in the empty state as well, since the map is rendered then too.
     */
    readonly region: Region;
    /** Of the water. */
    readonly outline?: FeatureCollection;
    readonly pin?: Location;
    /** Others don't see the exact place. */
    readonly isSecret: boolean;
    /** No place is chosen yet. */
    readonly showEmptyState?: boolean;
  }
}
