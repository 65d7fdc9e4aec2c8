import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Lumaro',
  slug: 'lumaro',
  version: '1.0.0',
  orientation: 'portrait',
  platforms: ['ios', 'android', 'web'],
  web: { output: 'single', bundler: 'metro' },
};

export default config;
