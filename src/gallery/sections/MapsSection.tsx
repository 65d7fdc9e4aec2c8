import type { FeatureCollection } from 'geojson';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { openGeodataDatabase } from '@/platform/geodataDatabase';
import { MapMarker, MapShape, MapView } from '@/platform/views/MapView';
import type { MapRegion } from '@/platform/views/MapView.types';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { textStyle } from '@/ui/kit/styles/textStyle';
import { TextView } from '@/ui/kit/text/TextView';
import { OutlineView } from '@/ui/shared/maps/OutlineView';
import { PinView } from '@/ui/shared/maps/PinView';
import { Sample, Samples } from '../Samples';

const { colors, fonts, images, mapStyle } = ApplicationStyle;

interface Place {
  id: string;
  name: string;
  latitude: number;
  longitude: number;
  outline: FeatureCollection;
  region: MapRegion;
}

export function MapsSection() {
  const counties = usePlaces('SELECT * FROM counties');
  const waters = usePlaces('SELECT * FROM fishing_waters WHERE is_private = 0');
  const [region, setRegion] = useState<MapRegion | null>(null);
  const [event, setEvent] = useState('-');
  const snagov = nearest(waters, 44.72, 26.17);
  return (
    <Samples>
      <TextView testID="event">{event}</TextView>
      <Sample title="country">
        <MapView type="terrain" style={styles.map} />
      </Sample>
      <Sample title="counties">
        <MapView type="standard" customStyle={mapStyle.counties} region={region} style={styles.map}>
          {counties.map(({ id, name, outline, region: bounds }) => (
            <MapShape
              key={`shape${id}`}
              geojson={outline}
              fillColor={`${colors.primaryDarker}80`}
              strokeColor={colors.primaryDarker}
              strokeWidth={2}
              onPress={() => {
                setEvent(name);
                setRegion(bounds);
              }}
            />
          ))}
          {counties.map(({ id, name, latitude, longitude }) => (
            <MapMarker key={id} coordinate={{ latitude, longitude }}>
              <TextView style={styles.name}>{name}</TextView>
            </MapMarker>
          ))}
        </MapView>
      </Sample>
      {snagov && (
        <>
          <Sample title="water">
            <MapView
              type="terrain"
              region={snagov.region}
              showsUserLocation
              showsMyLocationButton
              style={styles.map}
              onRegionChangeEnd={(shown, byGesture) => {
                if (byGesture) setEvent(`moved to ${shown.latitude.toFixed(2)}`);
              }}
            >
              <OutlineView outline={snagov.outline} />
              <PinView
                id="water"
                location={snagov}
                image={images.fishingWaterPinIcon}
                onPress={() => setEvent('pin')}
              />
            </MapView>
          </Sample>
          <Sample title="still">
            <Pressable onPress={() => setEvent('map as a picture')}>
              <MapView
                type="terrain"
                region={snagov.region}
                gesturesEnabled={false}
                style={styles.tile}
              >
                <OutlineView outline={snagov.outline} />
                <PinView location={snagov} />
              </MapView>
            </Pressable>
          </Sample>
        </>
      )}
    </Samples>
  );
}

function usePlaces(statement: string): Place[] {
  const [places, setPlaces] = useState<Place[]>([]);
  useEffect(() => {
    void readPlaces(statement).then(setPlaces);
  }, [statement]);
  return places;
}

async function readPlaces(statement: string): Promise<Place[]> {
  const database = await openGeodataDatabase();
  const rows = (await database.execute(statement, [])).flat();
  return rows.map((row) => {
    const number = (column: string) => Number(row[column]);
    const [latitude, longitude] = [number('center_latitude'), number('center_longitude')];
    return {
      id: String(row.uuid),
      name: String(row.name),
      latitude,
      longitude,
      outline: JSON.parse(String(row.geo_json)),
      region: {
        latitude,
        longitude,
        latitudeDelta: number('bounds_north_east_latitude') - number('bounds_south_west_latitude'),
        longitudeDelta:
          number('bounds_north_east_longitude') - number('bounds_south_west_longitude'),
      },
    };
  });
}

function nearest(places: Place[], latitude: number, longitude: number): Place | undefined {
  const distance = (place: Place) =>
    Math.hypot(place.latitude - latitude, place.longitude - longitude);
  return [...places].sort((one, other) => distance(one) - distance(other))[0];
}

const styles = StyleSheet.create({
  map: { height: 360 },
  tile: { height: 176, marginHorizontal: 16, borderRadius: 4, overflow: 'hidden' },
  name: {
    ...textStyle(colors.white, fonts.bold, 13),
    textShadowColor: colors.primaryDarker,
    textShadowOffset: { width: 2, height: 2 },
    textShadowRadius: 2,
  },
});
