import { readBuildValue } from '@/platform/buildValues';

/** What differs between the builds of the app. Empty until start-up has read it. */
export class Configuration {
  static readonly instance = new Configuration();

  environment = '';
  appVersionNumber = '';
  appBuildNumber = '';
  termsAndConditionsUrl = '';
  privacyPolicyUrl = '';
  contactEmail = '';
  appleSignInServiceId = '';
  appleSignInRedirectUri = '';
  googleSignInWebClientId = '';
  firebaseStorageBaseUrl = '';
  firebaseStorageBucketName = '';
  firebaseFunctionsRegion = '';
  notificationChannelId = '';
  notificationChannelName = '';

  loadValues() {
    this.environment = readBuildValue('LUMARO_ENVIRONMENT');
    this.appVersionNumber = readBuildValue('LUMARO_APP_VERSION_NUMBER');
    this.appBuildNumber = readBuildValue('LUMARO_APP_BUILD_NUMBER');
    this.termsAndConditionsUrl = readBuildValue('LUMARO_TERMS_AND_CONDITIONS_URL');
    this.privacyPolicyUrl = readBuildValue('LUMARO_PRIVACY_POLICY_URL');
    this.contactEmail = readBuildValue('LUMARO_CONTACT_EMAIL');
    this.appleSignInServiceId = readBuildValue('LUMARO_APPLE_SIGN_IN_SERVICE_ID');
    this.appleSignInRedirectUri = readBuildValue('LUMARO_APPLE_SIGN_IN_REDIRECT_URI');
    this.googleSignInWebClientId = readBuildValue('LUMARO_GOOGLE_SIGN_IN_WEB_CLIENT_ID');
    this.firebaseStorageBaseUrl = readBuildValue('LUMARO_FIREBASE_STORAGE_BASE_URL');
    this.firebaseStorageBucketName = readBuildValue('LUMARO_FIREBASE_STORAGE_BUCKET_NAME');
    this.firebaseFunctionsRegion = readBuildValue('LUMARO_FIREBASE_FUNCTIONS_REGION');
    this.notificationChannelId = readBuildValue('LUMARO_NOTIFICATION_CHANNEL_ID');
    this.notificationChannelName = readBuildValue('LUMARO_NOTIFICATION_CHANNEL_NAME');
  }

  logValues() {
    const line = '='.repeat(36);
    console.log(line);
    console.log('Configuration values:');
    console.log(
      `Environment: ${this.environment}, appVersionNumber: ${this.appVersionNumber}, ` +
        `appBuildNumber: ${this.appBuildNumber}`,
    );
    console.log(line);
  }
}
