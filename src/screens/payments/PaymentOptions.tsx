import {ActivityIndicator, ScrollView, Text} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {PaymentMethodList} from '@/components/payment/PaymentMethodList';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {usePaymentOptions} from '@/models/payment/usePaymentOptions';
import {openRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';

/** The payment methods for a ride. A tap returns the method to the booking screen. */
export function PaymentOptions() {
  const styles = useBookingStyles();
  const {data: options, isLoading, hasFailed, reload} = usePaymentOptions('pickup_delivery');
  return (
    <ScreenWrapper>
      <HeaderBar leftIcon={ImageMap.backArrowCourier} centerTitle={Strings.PAYMENT_OPTIONS} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title}>{Strings.PAYMENT_METHOD}</Text>
        {isLoading ? <ActivityIndicator aria-label={Strings.LOADING} color={styles.icon.tintColor} /> : null}
        {hasFailed ? <TryAgain onPress={reload} /> : null}
        <PaymentMethodList
          options={options ?? []}
          label={option => option.title}
          onPress={selectedMethod => openRoute('ChooseCarTypeAndTimeTaxi', {selectedMethod})}
        />
      </ScrollView>
    </ScreenWrapper>
  );
}
