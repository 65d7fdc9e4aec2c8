import AsyncStorage from '@react-native-async-storage/async-storage';
import { Configuration } from '@/core/Configuration';
import { Share } from '@/navigation/Share';
import { UserDefaultsManager } from './UserDefaultsManager';

jest.mock('@react-native-async-storage/async-storage', () =>
  jest.requireActual('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

const share = (fields: Partial<Share>) => Object.assign(new Share(), fields);

const readOnboardingFlag = () => new UserDefaultsManager().fetchOnboardingCompletion();

beforeEach(async () => {
  Configuration.instance.environment = 'production';
  await AsyncStorage.clear();
});

test('one start writes that the onboarding is done, and the next one reads it', async () => {
  expect(await readOnboardingFlag()).toBe(false);
  await new UserDefaultsManager().saveOnboardingCompletion(true);
  expect(await readOnboardingFlag()).toBe(true);
  expect(await AsyncStorage.getAllKeys()).toEqual([
    'production.lumaro.user.defaults.is.onboarding.complete',
  ]);
  Configuration.instance.environment = 'development';
  expect(await readOnboardingFlag()).toBe(false);
});

test.each(['false', 'True', ''])('the stored text "%s" counts as not done', async (text) => {
  await AsyncStorage.setItem('production.lumaro.user.defaults.is.onboarding.complete', text);
  expect(await readOnboardingFlag()).toBe(false);
});

test('a link waits until it was followed', async () => {
  const preferences = new UserDefaultsManager();
  const profile = { referrerId: 'u1', entityId: 'u2', type: Share.Type.userProfile };
  await preferences.saveShare(share(profile));
  await preferences.saveShare(share({ entityId: 'u3' }));
  expect(await preferences.fetchShare()).toEqual(profile);
  // An invitation points to nothing, and its referrer still gets the credit.
  await preferences.saveShare(share({ referrerId: 'u4', type: Share.Type.appSharing }));
  expect(await preferences.fetchShare()).toEqual({
    referrerId: 'u4',
    entityId: undefined,
    type: Share.Type.appSharing,
  });
  await preferences.deleteShare();
  expect(await preferences.fetchShare()).toBeUndefined();
});
