import type { NetInfoState } from '@react-native-community/netinfo';

/** Android calls satellites, cables and all else that it has no name for "not connected". */
export const hasNetwork = ({ type }: NetInfoState): boolean => type !== 'none';
