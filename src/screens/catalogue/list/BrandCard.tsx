/*
 * Shows a brand as a pressable row with its logo, a divider and its name.
 */
import {Text, View} from 'react-native';
import {Picture} from '@/components/pictures/Picture';
import {PressScale} from '@/components/PressScale';
import type {Brand} from '@/domain/catalogue/product';
import {useCommonStyles} from '@/theme/common';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

const LOGO_SIZE = moderateScale(50);

export function BrandCard({data, onPress}: {data: Brand; onPress: () => void}) {
  const styles = useStyles();
  const common = useCommonStyles();
  // The title comes from the first translation. A brand without one still gets its card, with the
  // name left blank, because the optional chaining yields undefined.
  return (
    <PressScale onPress={onPress} style={[common.shadowStyle, styles.card]}>
      <Picture
        source={data.image}
        width={LOGO_SIZE}
        height={LOGO_SIZE}
        contentFit="contain"
        priority="high"
        style={styles.logo}
      />
      <View style={styles.divider} />
      <Text numberOfLines={2} style={styles.name}>
        {data.translation?.[0]?.title}
      </Text>
    </PressScale>
  );
}

/**
 * The name takes the width left by the logo, so a long one wraps and is cut after two lines. The
 * divider stretches itself because the row centres its children and would otherwise give it no
 * height.
 */
const useStyles = makeStyles(t => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    marginHorizontal: moderateScale(16),
    padding: moderateScale(12),
    borderRadius: t.radius.md,
  },
  logo: {backgroundColor: 'transparent', borderRadius: t.radius.sm},
  divider: {width: 1, alignSelf: 'stretch', backgroundColor: t.border},
  name: {...t.type('bold', 15), flex: 1},
}));
