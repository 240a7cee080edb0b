import {useNavigation, useNavigationState, useRoute} from '@react-navigation/native';
import {Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {makeStyles} from '@/theme/styles';
import {HeaderBar} from '@/components/headers/HeaderBar';

/** Stands where a screen is still to come: says which one, and leads back. */
export function NotImplementedScreen() {
  const {name} = useRoute();
  const navigation = useNavigation();
  const leadsBack = useNavigationState(() => navigation.canGoBack());
  const {top} = useSafeAreaInsets();
  const styles = useStyles();
  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <HeaderBar centerTitle={name} noLeftIcon={!leadsBack} />
      <View style={styles.middle}>
        <Text style={styles.name}>{name}</Text>
      </View>
    </View>
  );
}

/** The entry of a screen that is still to be made. Where the first design has one, the others wear it until then. */
export const notImplemented = () => NotImplementedScreen;

const useStyles = makeStyles(t => ({
  page: {flex: 1, backgroundColor: t.background},
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  name: {fontFamily: t.fonts.regular, fontSize: 14, color: t.textFaint},
}));
