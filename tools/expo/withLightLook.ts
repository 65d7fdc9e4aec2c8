import {
  AndroidConfig,
  type ConfigPlugin,
  withAndroidStyles,
  withMainApplication,
} from 'expo/config-plugins';
import { addKotlin } from './addKotlin';

const { assignStylesValue, getAppThemeGroup } = AndroidConfig.Styles;

/** The app is light on every phone: dialogs and the system's bars, too, in the app's own colour. */
export const withLightLook: ConfigPlugin = (config) => withAccent(withoutNight(config));

/** Said before any screen opens: each takes its look from it when it is made. */
const withoutNight: ConfigPlugin = (config) =>
  withMainApplication(config, (project) => {
    const file = project.modResults;
    file.contents = addKotlin(file.contents, ['androidx.appcompat.app.AppCompatDelegate'], {
      'override fun onCreate':
        '  AppCompatDelegate.setDefaultNightMode(AppCompatDelegate.MODE_NIGHT_NO)\n  ',
    });
    return project;
  });

const withAccent: ConfigPlugin = (config) =>
  withAndroidStyles(config, (project) => {
    project.modResults = assignStylesValue(project.modResults, {
      add: true,
      parent: getAppThemeGroup(),
      name: 'colorAccent',
      value: '@color/colorPrimary',
    });
    return project;
  });
