import { writeFileSync } from 'node:fs';
import path from 'node:path';

const FOR_ANDROID = {
  project_info: { project_number: '1', project_id: 'sample' },
  client: [
    {
      client_info: {
        mobilesdk_app_id: '1:1:android:1',
        android_client_info: { package_name: 'app.lumaro' },
      },
      api_key: [{ current_key: 'sample' }],
    },
  ],
};

const FOR_IPHONES = `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0">
  <dict>
    <key>REVERSED_CLIENT_ID</key>
    <string>com.googleusercontent.apps.sample</string>
  </dict>
</plist>
`;

/** Values for every outside service, so that a build leaves none of them out. */
export function sampleServices(folder: string): Record<string, string> {
  const forAndroid = path.join(folder, 'google-services.json');
  const forIphones = path.join(folder, 'GoogleService-Info.plist');
  writeFileSync(forAndroid, JSON.stringify(FOR_ANDROID));
  writeFileSync(forIphones, FOR_IPHONES);
  return {
    GOOGLE_SERVICES_JSON: forAndroid,
    GOOGLE_SERVICES_PLIST: forIphones,
    GOOGLE_MAPS_ANDROID_KEY: 'sample',
    FACEBOOK_APP_ID: '1',
    FACEBOOK_CLIENT_TOKEN: 'sample',
    BRANCH_KEY: 'key_test_sample',
    BRANCH_DOMAIN: 'links.example.com',
  };
}
