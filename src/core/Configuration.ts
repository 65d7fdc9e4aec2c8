import { readBuildValue } from '@/platform/buildValues';

/** What differs between the builds of the app. Empty until start-up has read it. */
export class Configuration {
  static readonly instance = new Configuration();

  environment = '';
  operationLoggingEnabled = false;
  appVersionNumber = '';
  appBuildNumber = '';
  websiteUrl = '';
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

  async loadValues(): Promise<void> {
    const { Key } = Configuration;
    this.environment = await this.loadValue(Key.environment);
    this.operationLoggingEnabled = (await this.loadValue(Key.operationLoggingEnabled)) !== 'false';
    this.appVersionNumber = await this.loadValue(Key.appVersionNumber);
    this.appBuildNumber = await this.loadValue(Key.appBuildNumber);
    this.websiteUrl = await this.loadValue(Key.websiteUrl);
    this.termsAndConditionsUrl = await this.loadValue(Key.termsAndConditionsUrl);
    this.privacyPolicyUrl = await this.loadValue(Key.privacyPolicyUrl);
    this.contactEmail = await this.loadValue(Key.contactEmail);
    this.appleSignInServiceId = await this.loadValue(Key.appleSignInServiceId);
    this.appleSignInRedirectUri = await this.loadValue(Key.appleSignInRedirectUri);
    this.googleSignInWebClientId = await this.loadValue(Key.googleSignInWebClientId);
    this.firebaseStorageBaseUrl = await this.loadValue(Key.firebaseStorageBaseUrl);
    this.firebaseStorageBucketName = await this.loadValue(Key.firebaseStorageBucketName);
    this.firebaseFunctionsRegion = await this.loadValue(Key.firebaseFunctionsRegion);
    this.notificationChannelId = await this.loadValue(Key.notificationChannelId);
    this.notificationChannelName = await this.loadValue(Key.notificationChannelName);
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

  loadValue(key: Configuration.Key): Promise<string> {
    return readBuildValue(key);
  }
}

export namespace Configuration {
  export enum Key {
    environment = 'LUMARO_ENVIRONMENT',
    operationLoggingEnabled = 'LUMARO_OPERATION_LOGGING_ENABLED',
    appVersionNumber = 'LUMARO_APP_VERSION_NUMBER',
    appBuildNumber = 'LUMARO_APP_BUILD_NUMBER',
    websiteUrl = 'LUMARO_WEB_SITE_URL',
    termsAndConditionsUrl = 'LUMARO_TERMS_AND_CONDITIONS_URL',
    privacyPolicyUrl = 'LUMARO_PRIVACY_POLICY_URL',
    contactEmail = 'LUMARO_CONTACT_EMAIL',
    appleSignInServiceId = 'LUMARO_APPLE_SIGN_IN_SERVICE_ID',
    appleSignInRedirectUri = 'LUMARO_APPLE_SIGN_IN_REDIRECT_URI',
    googleSignInWebClientId = 'LUMARO_GOOGLE_SIGN_IN_WEB_CLIENT_ID',
    firebaseStorageBaseUrl = 'LUMARO_FIREBASE_STORAGE_BASE_URL',
    firebaseStorageBucketName = 'LUMARO_FIREBASE_STORAGE_BUCKET_NAME',
    firebaseFunctionsRegion = 'LUMARO_FIREBASE_FUNCTIONS_REGION',
    notificationChannelId = 'LUMARO_NOTIFICATION_CHANNEL_ID',
    notificationChannelName = 'LUMARO_NOTIFICATION_CHANNEL_NAME',
  }
}
