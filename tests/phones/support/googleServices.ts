import { extra } from '../../support/expoConstants';

// Imported before the app's own modules, which look at it once.
extra.hasGoogleServices = true;
