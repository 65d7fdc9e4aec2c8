import { CodeGenerator, type ConfigPlugin, withProjectBuildGradle } from 'expo/config-plugins';

const CODE = `project(':react-native-branch') { branch ->
  branch.plugins.withId('com.android.library') {
    branch.android.buildFeatures.buildConfig = true
  }
}
`;

/** Branch's package adds a value to its build. Gradle ends there unless such values are on. */
export const withBranchBuild: ConfigPlugin = (config) =>
  withProjectBuildGradle(config, (project) => {
    const file = project.modResults;
    file.contents = CodeGenerator.mergeContents({
      tag: 'branch-build',
      src: file.contents,
      newSrc: CODE,
      anchor: /apply plugin: "expo-root-project"/,
      offset: 0,
      comment: '//',
    }).contents;
    return project;
  });
