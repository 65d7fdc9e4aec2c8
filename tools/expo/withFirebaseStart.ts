import { CodeGenerator, type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

const CODE = 'FirebaseApp.configure()';

/**
 * Without it an iPhone's app with a Firebase project ends at its start. Firebase's own plugin doesn't
 * find the place for it in what Expo 58 generates.
 */
export const withFirebaseStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (project) => {
    const file = project.modResults;
    if (file.contents.includes(CODE)) return project;
    file.contents = CodeGenerator.mergeContents({
      tag: 'firebase-start',
      src: file.contents,
      newSrc: `    ${CODE}`,
      anchor: /return super\.application\(application, didFinishLaunchingWithOptions/,
      offset: 0,
      comment: '//',
    }).contents;
    return project;
  });
