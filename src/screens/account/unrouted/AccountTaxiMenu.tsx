/*
 * Lays out an account page with a profile card, a notice about the e-mail address and a list of
 * rows. The user record from the store decides what appears: the profile and the inactive rows
 * need an `auth_token`, while `workingRows` are handed to `MenuRows` either way. Both kinds of row
 * are drawn by `ProfileMenuRow`, so they look alike whether or not they can be pressed.
 */
import {Image, Text, View} from 'react-native';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {UserRecord} from '@/domain/account/user';
import {Strings} from '@/languages/strings';
import {selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {gutter, moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {AccountHeader, AccountPage, MenuRows} from '../AccountMenu';
import {Avatar} from '../Avatar';
import {accountRows, type MenuRow} from '../accountRows';
import {ProfileMenuRow} from './ProfileMenuRow';

/**
 * Fixed text for the draft; it is not read from the user record.
 */
const SAMPLE_PHONE = '+1 202 555 0142';

/** The only rows of this page that lead somewhere. */
const workingRows: readonly MenuRow[] = [
  {...accountRows.printer, icon: 'printer'},
  {...accountRows.stores, icon: 'myStoreIcon'},
];

/** A draft of an account page in the taxi's style. Most of it has no action. */
export function AccountTaxiMenu() {
  const styles = useStyles();
  const {groupedBackground} = useTheme();
  // The record can be missing or have no token, so the token is tested and not just the record.
  const user = useAppSelector(selectUser);
  return (
    <ScreenWrapper bgColor={groupedBackground} statusBarColor={groupedBackground} extendsUnderTabBar>
      <AccountHeader />
      <AccountPage scrollsToTopOnFocus>
        {user?.auth_token ? <Profile user={user} /> : null}
        <Text role="heading" style={styles.caption}>
          Account
        </Text>
        {user?.auth_token ? <InactiveRows /> : null}
        <MenuRows rows={workingRows} Row={ProfileMenuRow} />
      </AccountPage>
    </ScreenWrapper>
  );
}

/**
 * Draws the user's card and the notice below it. None of it has a press handler, including the
 * edit icon and "Verify". The avatar is square for a user with a picture and round for one
 * without. The characters around the phone number isolate it as left-to-right text, which keeps
 * the plus sign in front in a right-to-left language.
 */
function Profile({user}: {user: UserRecord}) {
  const styles = useStyles();
  return (
    <>
      <View style={styles.card}>
        <Avatar user={user} size={moderateScale(60)} shape={user.source?.image_path ? 'square' : 'round'} />
        <View style={styles.details}>
          <Text style={styles.name}>{user.name}</Text>
          <Text style={styles.detail}>{user.email}</Text>
          <Text style={styles.detail}>{`\u2066${SAMPLE_PHONE}\u2069`}</Text>
        </View>
        <Image source={ImageMap.editBlue} style={styles.edit} resizeMode="contain" />
      </View>
      <View style={[styles.card, styles.banner]}>
        <Text style={[styles.bannerText, styles.details]}>Security check. Please verify email</Text>
        <Text style={[styles.bannerText, styles.pill]}>Verify</Text>
      </View>
    </>
  );
}

/**
 * Rows without `onPress`, which `ProfileMenuRow` therefore draws as plain views.
 */
function InactiveRows() {
  // Reuses the visibility rule of the orders row as a selector, so the draft follows the same
  // condition. It also decides about "Invite Friends".
  const canOrder = useAppSelector(accountRows.orders.isVisible);
  return (
    <>
      {canOrder ? (
        <ProfileMenuRow
          iconLeft={ImageMap.myOrders}
          centerHeading={Strings.MY_ORDERS}
          rightText="See ongoing & history"
        />
      ) : null}
      <ProfileMenuRow iconLeft={ImageMap.roundPercentage} centerHeading="Payment Methods" />
      <ProfileMenuRow iconLeft={ImageMap.changeLanguage} centerHeading="Change Language" />
      <ProfileMenuRow iconLeft={ImageMap.saved} centerHeading="Saved Addresses" />
      {canOrder ? <ProfileMenuRow iconLeft={ImageMap.inviteFriend} centerHeading="Invite Friends" /> : null}
    </>
  );
}

/**
 * `banner` is applied after `card`, so its red replaces the surface colour while the card's
 * spacing and corners stay. `details` also serves the notice text, where `flex: 1` pushes the pill
 * to the far end.
 */
const useStyles = makeStyles(t => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(14),
    marginTop: moderateScale(12),
    marginHorizontal: gutter,
    padding: moderateScale(14),
    borderRadius: t.radius.xl,
    backgroundColor: t.surface,
  },
  details: {flex: 1, alignItems: 'flex-start', gap: 3},
  name: t.type('bold', 15),
  detail: t.type('regular', 12, t.textSecondary),
  edit: {width: 20, height: 20, tintColor: t.accent},
  banner: {backgroundColor: '#C62828'},
  bannerText: t.type('medium', 12, '#FFFFFF'),
  pill: {
    paddingVertical: 6,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: t.radius.full,
    borderColor: '#FFFFFF',
  },
  caption: {...t.type('bold', 15), marginTop: moderateScale(22), marginBottom: 4, marginHorizontal: gutter},
}));
