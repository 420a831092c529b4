import { ActivityIndicator } from 'react-native';
export const Loading = () => <ActivityIndicator />;
