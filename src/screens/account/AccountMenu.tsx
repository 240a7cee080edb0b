/*
 * Supplies the header, the scrolling page and the row list that the account screens put together.
 * A screen hands its rows and a row component to MenuRows, which wraps each row in OptionalRow.
 * That checks the row's own condition against the store and turns its icon and label keys into an
 * image and a text. The sign-in state and the code status are also read from the store here, so
 * the screens need not pass them.
 */
import {useRef, type ComponentType, type ReactNode} from 'react';
import {Image, ScrollView, Text} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import type {AccountMenuRowProps} from './AccountMenuRow';
import {onLoginLogoutPress} from './loginLogout';
import type {MenuRow} from './accountRows';

// The parts from which each design composes its account menu.

/** The title, and the link that changes the tenant in builds that allow it. */
export function AccountHeader({linkReplacesTitle = false}: {linkReplacesTitle?: boolean}) {
  const styles = useStyles();
  // A missing or otherwise falsy status counts as no. The title is left out just when both flags
  // are true: with canChangeCode false and linkReplacesTitle true it stays, so the header is not
  // left empty.
  const canChangeCode = useAppSelector(state => Boolean(state.initBoot.shortCodeStatus));
  return (
    <HeaderBar
      centerTitle={canChangeCode && linkReplacesTitle ? undefined : Strings.MY_ACCOUNT}
      noLeftIcon={!canChangeCode}
      customLeft={() => (
        <Tap onPress={() => pushRoute('shortCode')} hitSlop={12}>
          <Text style={styles.code}>{Strings.EDITCODE}</Text>
        </Tap>
      )}
    />
  );
}

type PageProps = {scrollsToTopOnFocus?: boolean; children: ReactNode};

/** The scrolling page, which ends with the login or logout button. */
export function AccountPage({scrollsToTopOnFocus = false, children}: PageProps) {
  const styles = useStyles();
  const isSignedIn = useAppSelector(selectSignedIn);
  const {bottom} = useSafeAreaInsets();
  const scrollRef = useRef<ScrollView>(null);
  // The hook runs for each page, and the flag is checked inside it, because hooks may not be
  // called conditionally. The ref is null until the ScrollView is mounted, so the call is
  // optional.
  useOnFocus(() => {
    if (scrollsToTopOnFocus) scrollRef.current?.scrollTo({y: 0, animated: false});
  });
  return (
    <ScrollView
      ref={scrollRef}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{paddingBottom: bottom + moderateScaleVertical(24)}}
    >
      {children}
      <Tap onPress={() => void onLoginLogoutPress()} style={styles.authButton}>
        <Text style={styles.authButtonText}>{isSignedIn ? Strings.LOGOUT : Strings.LOGIN}</Text>
        <Image source={ImageMap.rightBlue} style={[styles.arrow, mirrored]} resizeMode="contain" />
      </Tap>
    </ScrollView>
  );
}

/**
 * Both row designs accept these props, so a screen can swap one for the other without touching its
 * list of rows.
 */
type RowComponent = ComponentType<AccountMenuRowProps>;

/** Renders the rows that apply to the current user and tenant. */
export const MenuRows = ({rows, Row}: {rows: readonly MenuRow[]; Row: RowComponent}) =>
  rows.map(row => <OptionalRow key={row.label} {...row} Row={Row} />);

/**
 * Each row is a component of its own because it calls a hook, which must not happen in a loop
 * whose length can change. MenuRows keys the rows by label, so a label may occur once per list.
 */
function OptionalRow({label, icon, isVisible, onPress, Row}: MenuRow & {Row: RowComponent}) {
  // A row without isVisible yields undefined here and is shown. A result of false stays false,
  // because the fallback replaces just null and undefined.
  const isShown = useAppSelector(state => isVisible?.(state) ?? true);
  return isShown ? <Row iconLeft={ImageMap[icon]} centerHeading={Strings[label]} onPress={onPress} /> : null;
}

const useStyles = makeStyles(t => ({
  code: t.type('bold', 12, t.accent),
  authButton: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    marginTop: moderateScaleVertical(22),
    paddingHorizontal: moderateScale(20),
  },
  authButtonText: t.type('bold', 14, t.accent),
  arrow: {width: 16, height: 16, tintColor: t.accent},
}));
