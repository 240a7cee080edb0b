import {useRef} from 'react';
import {Image, ScrollView, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {pushRoute} from '@/routing/navigate';
import {selectSignedIn} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCommonStyles} from '@/theme/common';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useOnFocus} from '@/utils/focus/useOnFocus';
import {AccountMenuRow} from './AccountMenuRow';
import {onLoginLogoutPress} from './loginLogout';
import {menuRows, type MenuRow} from './menuRows';

export function Account() {
  const styles = useStyles();
  const common = useCommonStyles();
  const isSignedIn = useAppSelector(selectSignedIn);
  const canChangeCode = useAppSelector(state => Boolean(state.initBoot.shortCodeStatus));
  const {bottom} = useSafeAreaInsets();
  const scrollRef = useRef<ScrollView>(null);
  useOnFocus(() => scrollRef.current?.scrollTo({y: 0, animated: false}));
  return (
    <ScreenWrapper extendsUnderTabBar>
      <HeaderBar
        centerTitle={Strings.MY_ACCOUNT}
        noLeftIcon={!canChangeCode}
        customLeft={() => (
          <Tap onPress={() => pushRoute('shortCode')} hitSlop={12}>
            <Text style={styles.code}>{Strings.EDITCODE}</Text>
          </Tap>
        )}
      />
      <View style={common.headerTopLine} />
      <ScrollView
        ref={scrollRef}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{paddingBottom: bottom + moderateScaleVertical(24)}}
      >
        {menuRows.map(row => (
          <Row key={row.label} {...row} />
        ))}
        <Tap onPress={() => void onLoginLogoutPress()} style={styles.authButton}>
          <Text style={styles.authButtonText}>{isSignedIn ? Strings.LOGOUT : Strings.LOGIN}</Text>
          <Image source={ImageMap.rightBlue} style={[styles.arrow, mirrored]} resizeMode="contain" />
        </Tap>
      </ScrollView>
    </ScreenWrapper>
  );
}

function Row({label, icon, isVisible, onPress}: MenuRow) {
  const isShown = useAppSelector(state => isVisible?.(state) ?? true);
  return isShown ? (
    <AccountMenuRow iconLeft={ImageMap[icon]} centerHeading={Strings[label]} onPress={onPress} />
  ) : null;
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
