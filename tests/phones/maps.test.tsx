// First: the map's package looks for what draws as soon as it is loaded.
import { commands, draw, tell, touch, viewsNamed, viewWith } from './support/screen';
import { PLACE } from './support/position';
import {
  type NavigationProp,
  NavigationContext,
  type ParamListBase,
} from '@react-navigation/native';
import { Component, type ReactElement, useState } from 'react';
import { Text } from 'react-native';
import { operatingSystem } from '@/platform/operatingSystem';
import { MapMarker, MapView } from '@/platform/views/MapView';
import type { MapRegion } from '@/platform/views/MapView.types';
import { ApplicationStyle } from '@/ui/kit/styles/ApplicationStyle';
import { emit } from './support/nativeModules';
import { settle } from './support/settle';

const country = { latitude: 45.9, longitude: 25, latitudeDelta: 4.8, longitudeDelta: 10 };
const lake = { latitude: 44.7, longitude: 26.2, latitudeDelta: 0.1, longitudeDelta: 0.1 };
const bank = { ...lake, latitude: 44.75 };

const onRegionChangeEnd = jest.fn();
let startTravels: MapRegion[];
let setRegion: (region: MapRegion) => void;

class Screen extends Component<object, { region?: MapRegion }> {
  override state: { region?: MapRegion } = {};

  /** Screens say what to show once they are drawn. */
  override componentDidMount() {
    setRegion = (region) => this.setState({ region });
    setRegion(country);
  }

  override render() {
    const { region } = this.state;
    return <MapView type="terrain" region={region} onRegionChangeEnd={onRegionChangeEnd} />;
  }
}

function map() {
  const view = viewWith('mapType');
  if (!view) throw new Error('There is no map.');
  return view;
}

async function moveTo(region: MapRegion) {
  setRegion(region);
  await settle();
}

/** Where the map was told to go since this was last asked. */
const travels = () => commands.splice(0).map(({ values }) => JSON.parse(String(values[0])));

const tapMap = () => {
  touch(map(), [9, 9]);
  touch(map());
};

/** Only Google's map tells gestures, and a press on the button to one's own place is none. */
const endMove = (region: MapRegion, isGesture = false) =>
  tell(map(), 'topRegionChangeComplete', { region, isGesture });

beforeAll(async () => {
  await draw(<Screen />);
  await tell(map(), 'topMapReady');
  startTravels = travels();
});
beforeEach(async () => {
  await moveTo(country);
  travels();
});

test('the map starts where it is first told to be', () => {
  expect(map().props).toMatchObject({ initialRegion: country });
  expect(startTravels).toEqual([]);
});

test("a move that the app made is not the user's", async () => {
  tapMap();
  await moveTo(lake);
  expect(travels()).toEqual([lake]);
  await endMove(lake);
  expect(onRegionChangeEnd).toHaveBeenLastCalledWith(lake, false);
});

test.each([
  ['a gesture', () => endMove(bank, true)],
  [
    "the button to one's own place, and whatever moves Apple's map",
    () => {
      tapMap();
      return endMove(bank);
    },
  ],
])("%s is the user's move, to which the map is never sent again", async (_, move) => {
  await moveTo(lake);
  await move();
  expect(onRegionChangeEnd).toHaveBeenLastCalledWith(bank, true);
  travels();
  await moveTo({ ...bank });
  expect(travels()).toEqual([]);
  // Back to where the app had sent it before.
  await moveTo(lake);
  expect(travels()).toEqual([lake]);
});

test("Apple's map has no button to one's own place, so the app draws one", async () => {
  await draw(
    <MapView type="terrain" showsMyLocationButton onRegionChangeEnd={onRegionChangeEnd} />,
  );
  await tell(map(), 'topMapReady');
  travels();
  const button = viewWith('accessibilityLabel', 'Poziția mea');
  expect(Boolean(button)).toBe(operatingSystem === 'ios');
  if (!button) return;
  touch(button, [9, 9]);
  touch(button);
  await settle();
  expect(travels()).toEqual([{ center: PLACE }]);
  await endMove({ ...lake, ...PLACE });
  expect(onRegionChangeEnd).toHaveBeenLastCalledWith({ ...lake, ...PLACE }, true);
});

test('a map that has only got another size was not moved by the user', async () => {
  tapMap();
  await endMove(bank);
  expect(onRegionChangeEnd).toHaveBeenLastCalledWith(bank, true);
  const lower = { ...bank, latitude: bank.latitude + 0.00001, latitudeDelta: 0.09 };
  await endMove(lower);
  expect(onRegionChangeEnd).toHaveBeenLastCalledWith(lower, false);
  const closer = { ...bank, latitudeDelta: 0.05, longitudeDelta: 0.05 };
  await endMove(closer);
  expect(onRegionChangeEnd).toHaveBeenLastCalledWith(closer, true);
});

test('markers have titles, which a tap would show, only where a screen reader needs them', async () => {
  await draw(
    <MapView type="terrain">
      <MapMarker name="Lacul Snagov" coordinate={lake} />
    </MapView>,
  );
  await tell(map(), 'topMapReady');
  const title = () => viewWith('coordinate')?.props?.title;
  expect(title()).toBeUndefined();
  emit(operatingSystem === 'ios' ? 'screenReaderChanged' : 'touchExplorationDidChange', true);
  await settle();
  expect(title()).toBe('Lacul Snagov');
});

describe('a marker that changes', () => {
  let change: (marker: ReactElement) => void;
  const marker = () => viewWith('coordinate');

  async function show(first: ReactElement) {
    function Changing() {
      const [shown, setShown] = useState(first);
      change = setShown;
      return <MapView type="terrain">{shown}</MapView>;
    }
    await draw(<Changing />);
    await tell(map(), 'topMapReady');
  }

  test('comes above its neighbours when it is chosen', async () => {
    await show(<MapMarker coordinate={lake} zIndex={1} />);
    const before = marker()?.handle;
    change(<MapMarker coordinate={lake} zIndex={2} />);
    await settle();
    expect(marker()?.props).toMatchObject({ zIndex: 2 });
    // Maps look at the height, or the size, of new markers only.
    expect(marker()?.handle).not.toBe(before);
  });

  test('is drawn anew with its new name', async () => {
    const named = (name: string) => (
      <MapMarker coordinate={lake}>
        <Text>{name}</Text>
      </MapMarker>
    );
    const isDrawn = () => marker()?.props?.tracksViewChanges === false;
    await show(named('IF'));
    await new Promise((resolve) => setTimeout(resolve, 600));
    expect(isDrawn()).toBe(true);
    change(named('Ilfov'));
    await settle();
    expect(isDrawn()).toBe(false);
  });
});

test('a marker has its picture, which the map itself loads on Android alone', async () => {
  const picture = ApplicationStyle.images.catchPinIcon;
  await draw(
    <MapView type="terrain">
      <MapMarker coordinate={lake} image={picture} />
    </MapView>,
  );
  await tell(map(), 'topMapReady');
  const marker = viewWith('coordinate');
  const isLoadedByMap = operatingSystem === 'android';
  expect(Boolean(marker?.props?.image)).toBe(isLoadedByMap);
  expect(marker?.children.map(({ name }) => name)).toEqual(isLoadedByMap ? [] : ['RCTImageView']);
});

test("on Android a covered page has no map: each return would keep another one's memory", async () => {
  const listeners = new Map<string, () => void>();
  const addListener = (event: string, listener: () => void) => {
    listeners.set(event, listener);
    return () => {};
  };
  const navigation = { addListener } as unknown as NavigationProp<ParamListBase>;
  await draw(
    <NavigationContext value={navigation}>
      <MapView type="terrain" region={lake} />
    </NavigationContext>,
  );
  listeners.get('blur')?.();
  await new Promise((resolve) => setTimeout(resolve, 600));
  expect(viewsNamed(/MapView/)).toHaveLength(operatingSystem === 'android' ? 0 : 1);
  listeners.get('focus')?.();
  await settle();
  expect(map().props).toMatchObject({ initialRegion: lake });
});
