module.exports = {
  dependencies: {
    // Its build phase looks for Google's file where Expo doesn't put it, and so ends every iPhone
    // build. The first release after 26.4.0 mends it (invertase/react-native-firebase#9305).
    '@react-native-firebase/crashlytics': { platforms: { ios: { scriptPhases: [] } } },
  },
};
