import {Text, View} from 'react-native';

/** An empty block, whether the list is loading or not. The celebrity screens use `GridSkeleton`. */
export const CelebrityListPlaceholder = (_props: {isLoading?: boolean}) => (
  <View>
    <Text />
  </View>
);
