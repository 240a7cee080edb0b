import {useNavigation, useNavigationState, useRoute} from '@react-navigation/native';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {makeStyles} from '@/theme/styles';

/** Placeholder for a screen that isn't implemented yet. Shows the route name. */
export function NotImplementedScreen() {
  const {name} = useRoute();
  const navigation = useNavigation();
  const canGoBack = useNavigationState(() => navigation.canGoBack());
  const {top} = useSafeAreaInsets();
  const styles = useStyles();
  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <HeaderBar centerTitle={name} noLeftIcon={!canGoBack} />
      <View style={styles.centered}>
        <Text style={styles.name}>{name}</Text>
      </View>
    </View>
  );
}

/**
 * Route table entry for a screen that isn't implemented yet. Other designs fall back to the first design's
 * screen if it has one.
 */
export const notImplemented = () => NotImplementedScreen;

const useStyles = makeStyles(t => ({
  page: {flex: 1, backgroundColor: t.background},
  centered: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  name: t.type('regular', 12, t.textMuted),
}));
