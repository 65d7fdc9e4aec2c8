import type { NetInfoState } from '@react-native-community/netinfo';

export const hasNetwork = ({ isConnected }: NetInfoState): boolean => Boolean(isConnected);
