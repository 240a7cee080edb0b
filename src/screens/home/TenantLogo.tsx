import {StyleSheet} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {selectProfile} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {moderateScale, width} from '@/theme/sizes';

/** Logos vary in aspect ratio, so they are fitted into this box uncropped. */
const LOGO = {width: width / 6, height: moderateScale(46)};

/** The tenant's logo in a home header, if it has one. */
export function TenantLogo() {
  const logo = useAppSelector(state => selectProfile(state)?.logo);
  if (!logo) return null;
  return <Picture source={logo} {...LOGO} contentFit="contain" style={styles.logo} />;
}

const styles = StyleSheet.create({logo: {backgroundColor: 'transparent'}});
