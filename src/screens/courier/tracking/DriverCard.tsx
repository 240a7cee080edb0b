import {Text, View} from 'react-native';
import {DriverPhoto} from '@/components/booking/DriverPhoto';
import {SearchingDriversAnimation} from '@/components/booking/SearchingDriversAnimation';
import {useBookingStyles} from '@/components/booking/styles';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {durationText} from '@/domain/booking/tripText';
import type {Numeric} from '@/domain/flag';
import type {DispatchTracking} from '@/domain/order/records';
import {Strings} from '@/languages/strings';
import {links} from '@/platform/links';

/** The search for a driver, then the driver with buttons to send a message or to call. */
export function DriverCard({job, totalDuration}: {job: DispatchTracking; totalDuration?: Numeric}) {
  const styles = useBookingStyles();
  const phone = job.order?.phone_number;
  const status = job.order_details?.dispatcher_status;
  const buttonProps = {containerStyle: styles.flex, textStyle: styles.buttonText};
  return (
    <View style={[styles.panel, styles.content]}>
      {job.agent_location ? (
        <View style={styles.row}>
          <DriverPhoto url={job.agent_image} />
          <View style={styles.flex}>
            <Text style={styles.title}>{job.order?.name}</Text>
            {status ? <Text style={styles.link}>{status}</Text> : null}
            {Number(totalDuration) ? (
              <Text style={styles.caption}>{durationText(Number(totalDuration))}</Text>
            ) : null}
          </View>
        </View>
      ) : (
        <SearchingDriversAnimation />
      )}
      {job.agent_location && phone ? (
        <View style={styles.row}>
          <GradientButton
            {...buttonProps}
            btnText={Strings.MESSAGE}
            onPress={() => void links.open(`sms:${phone}`)}
          />
          <BorderedButton
            {...buttonProps}
            btnText={Strings.CALL}
            onPress={() => void links.open(`tel:${phone}`)}
          />
        </View>
      ) : null}
    </View>
  );
}
