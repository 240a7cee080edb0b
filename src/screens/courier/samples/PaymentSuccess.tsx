/*
 * Confirms the sample request with fixed text and offers two ways on: the cross opens the delivery
 * screen and the button opens tracking. It takes no params and keeps no state, so it looks the
 * same however it was reached.
 */
import {Image, ScrollView, Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {IconTextButton} from '@/components/buttons/IconTextButton';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {useSampleStyles} from './styles';

export function PaymentSuccess() {
  const {content, text, centred} = useBookingStyles();
  const styles = useSampleStyles();
  // The cross is labelled as back for screen readers, but it opens a named route, so it does not
  // depend on which screen came before. Its alignSelf keeps it at the start edge instead of
  // stretching.
  return (
    <ScreenWrapper>
      <ScrollView contentContainerStyle={content}>
        <HeaderIcon
          icon={ImageMap.cross}
          accessibilityLabel={Strings.BACK}
          onPress={() => openRoute('delivery')}
          style={{alignSelf: 'flex-start'}}
        />
        <View style={styles.hero}>
          <Image source={ImageMap.successfulIcon} resizeMode="contain" style={styles.picture} />
          <Text style={[text, centred]}>{Strings.REQUEST_SUBMITTED}</Text>
          <Text style={styles.large}>{Strings.SUCCESSFULLY}</Text>
        </View>
        <Text style={[text, centred]}>Your AWB number is 259856</Text>
        <IconTextButton btnText={Strings.TRACK_ORDER} onPress={() => openRoute('tracking')} />
      </ScrollView>
    </ScreenWrapper>
  );
}
