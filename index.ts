import { registerRootComponent } from 'expo';
import { RemoteNotificationsManager } from '@/core/managers/RemoteNotificationsManager';
import { App } from '@/core/start/App';
import { openGallery } from '@/gallery/openGallery';
import { LocalizationManager } from '@/localization/LocalizationManager';
import { refreshTextsAndStyles } from '@/platform/fastRefresh';
import { loadFonts } from '@/platform/fonts';

if (__DEV__) refreshTextsAndStyles();
// A message can start the app in the background, where nothing is ever drawn.
new RemoteNotificationsManager().registerBackgroundEvent();
LocalizationManager.instance.setLanguage(LocalizationManager.instance.defaultLanguage);
void loadFonts();
if (!openGallery()) registerRootComponent(App);
