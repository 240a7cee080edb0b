/*
 * Lays out the form for the user's personal details, with a line for the referral code above it
 * when there is one. The component holds no form state: infoForm, country and saveInfo come from
 * the profile model, which the screen creates.
 */
import {Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {PersonFields, type PersonLabels} from '@/components/inputs/PersonFields';
import type {InputKit} from '@/components/inputs/types';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {moderateScale, moderateScaleVertical, textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import type {ProfileModel} from './useProfile';

/**
 * Takes the whole profile model, so that ProfilePage can spread it, though just a few of its
 * members are used here.
 */
type Props = ProfileModel & {kit: InputKit; labels?: PersonLabels};

/** The profile tab with the user's referral code, name and contact details. */
export function BasicInfo({kit, labels, user, infoForm, country, saveInfo}: Props) {
  const styles = useStyles();
  // The referral line is chosen with a ternary, so an empty code yields null. With && the empty
  // string itself would become a child of the view, and React Native allows strings just inside
  // Text. The label is trimmed so that exactly one space comes before the code.
  return (
    <>
      {user?.refferal_code ? (
        <View style={styles.referral}>
          <Text style={styles.code}>{`${Strings.YOUR_REFFERAL_CODE.trim()} ${user.refferal_code}`}</Text>
          <Text role="link" onPress={() => openRoute('sendRefferal')} style={styles.link}>
            {Strings.SEND_REFFERAL}
          </Text>
        </View>
      ) : null}
      <PersonFields kit={kit} labels={labels} form={infoForm} country={country} />
      <GradientButton btnText={Strings.SAVE_CHANGES} onPress={saveInfo} />
    </>
  );
}

/**
 * The line wraps, so a long code or translation moves the link below the code instead of squeezing
 * both.
 */
const useStyles = makeStyles(t => ({
  referral: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: moderateScale(12),
    marginBottom: moderateScaleVertical(14),
  },
  code: {...t.type('regular', 12), lineHeight: textScale(20)},
  link: {...t.type('bold', 12, t.accent), lineHeight: textScale(28)},
}));
