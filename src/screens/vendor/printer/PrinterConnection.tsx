import {ActivityIndicator, Image, ScrollView, Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {HeaderIcon} from '@/components/headers/HeaderIcon';
import {OrderButton} from '@/components/orders/OrderButton';
import {Tap} from '@/components/Tap';
import {TransformedText} from '@/components/TransformedText';
import {Strings} from '@/languages/strings';
import type {BluetoothDevice} from '@/platform/printer/types';
import {useCardStyles} from '@/theme/cards';
import {mirrored} from '@/theme/direction';
import {ImageMap} from '@/theme/images';
import {moderateScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';
import {useCardListPadding} from '../cardList';
import {Dialog} from '../Dialog';
import {VendorModeScreen} from '../VendorModeScreen';
import {usePrinterConnection} from './usePrinterConnection';

const nameOf = (device: BluetoothDevice) => device.name || Strings.UNKNOWN;

/** Lists the Bluetooth devices and connects the receipt printer. */
export function PrinterConnection() {
  const model = usePrinterConnection();
  const {unpairing} = model;
  const {accent} = useTheme();
  const card = useCardStyles();
  const styles = useStyles();
  const padding = useCardListPadding();
  return (
    <VendorModeScreen header={{centerTitle: Strings.ATTACH_PRINTER}}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={[styles.page, padding]}>
        <View style={[card.card, card.row, styles.status]}>
          <Text aria-live="polite" style={[card.title, card.flex]}>
            Connected:<Text style={styles.connectedName}>{model.connectedName ?? ' No Devices'}</Text>
          </Text>
          {model.canDisconnect ? <OrderButton label={Strings.DISCONNECT} onPress={model.disconnect} /> : null}
        </View>

        <View style={card.row}>
          <Text role="heading" style={card.title}>
            {Strings.PAIRED}:
          </Text>
        </View>
        {model.paired.map(device => (
          <View key={device.address} style={styles.pairedRow}>
            <Tap onPress={() => model.connect(device)} style={[card.card, card.row, card.flex]}>
              <Image source={ImageMap.bluetooth} style={card.icon} />
              <View style={card.flex}>
                <TransformedText style={[card.text, styles.name]}>{nameOf(device)}</TransformedText>
                <Text style={card.caption}>{device.address}</Text>
              </View>
            </Tap>
            <HeaderIcon
              icon={ImageMap.rightArrowAngle}
              iconStyle={mirrored}
              accessibilityLabel={`${Strings.UNPAIR} ${nameOf(device)}`}
              onPress={() => model.setUnpairing(device)}
            />
          </View>
        ))}

        <View style={card.row}>
          <Text role="heading" style={[card.title, card.flex]}>
            {Strings.FOUND_DEVICES}:
          </Text>
          {model.isBusy ? (
            <ActivityIndicator size="large" color={accent} aria-label={Strings.LOADING} />
          ) : (
            <OrderButton label={Strings.SCAN} onPress={model.scan} />
          )}
        </View>
        {model.found.map(device => (
          <Tap key={device.address} onPress={() => model.connect(device)} style={[card.card, card.row]}>
            <TransformedText style={[card.text, card.flex, styles.name]}>{nameOf(device)}</TransformedText>
            <Text style={card.caption}>{device.address}</Text>
          </Tap>
        ))}
      </ScrollView>

      <Dialog
        isVisible={unpairing !== undefined}
        title={Strings.UNPAIR_DEVICE_WARNING}
        onClose={() => model.setUnpairing(undefined)}
        isDismissable
      >
        <GradientButton
          btnText={Strings.UNPAIR}
          onPress={() => unpairing && model.unpair(unpairing)}
          marginTop={moderateScale(16)}
        />
      </Dialog>
    </VendorModeScreen>
  );
}

const useStyles = makeStyles(t => ({
  page: {gap: moderateScale(8)},
  status: {minHeight: moderateScale(68)},
  connectedName: {color: t.accent},
  pairedRow: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: t.radius.lg,
    backgroundColor: t.surface,
  },
  name: {textTransform: 'uppercase'},
}));
