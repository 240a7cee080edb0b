/*
 * Shows a dispatch job as one panel that follows its props and keeps no state. The cancellation
 * title and the scheduled time depend on their own props and can appear together. `hasDriver`
 * separates the rest: the driver and the contact buttons need it, and the search animation appears
 * only without it.
 */
import {Text, View} from 'react-native';
import {DriverPhoto} from '@/components/booking/DriverPhoto';
import {SearchingDriversAnimation} from '@/components/booking/SearchingDriversAnimation';
import {useBookingStyles} from '@/components/booking/styles';
import {BorderedButton} from '@/components/buttons/BorderedButton';
import {GradientButton} from '@/components/buttons/GradientButton';
import {durationText} from '@/domain/booking/tripText';
import type {Numeric} from '@/domain/flag';
import type {DispatchTracking} from '@/domain/order/records';
import {formatDateTime} from '@/languages/formatDateTime';
import {Strings} from '@/languages/strings';
import type {JobTracking} from '@/models/booking/useJobTracking';
import {links} from '@/platform/links';
import {halfRow} from '@/theme/common';

/**
 * These types follow the tracking hook. `job` is required, so the caller has to have it before
 * rendering the card.
 */
type Props = Pick<JobTracking, 'cancelledTitle' | 'scheduledFor' | 'needsDriverNow'> & {
  job: DispatchTracking;
  totalDuration?: Numeric;
};

/** The search for a driver, then the driver with buttons to send a message or to call. */
export function DriverCard({job, totalDuration, cancelledTitle, scheduledFor, needsDriverNow}: Props) {
  const styles = useBookingStyles();
  // A driver counts as present once there is a location, but a cancelled job hides the driver even
  // if it still has one. The animation also needs `needsDriverNow`, so a missing driver alone does
  // not start it.
  const hasDriver = Boolean(job.agent_location) && !cancelledTitle;
  // Without a number neither button is shown, so no link is opened with an empty target.
  const phone = job.order?.phone_number;
  const status = job.order_details?.dispatcher_status;
  const buttonProps = {containerStyle: halfRow, textStyle: styles.buttonText};
  // The duration goes through `Number` because it may arrive as text: '12' is shown as 12, while
  // '0', a missing value or text that is not a number gives 0 or NaN and leaves the line out.
  return (
    <View style={[styles.panel, styles.content]}>
      {cancelledTitle ? <Text style={styles.title}>{cancelledTitle}</Text> : null}
      {scheduledFor ? (
        <View>
          <Text style={styles.caption}>{Strings.SEHEDLEDFOR}</Text>
          <Text style={styles.title}>{formatDateTime(scheduledFor, 'long')}</Text>
        </View>
      ) : null}
      {hasDriver ? (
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
      ) : null}
      {!hasDriver && needsDriverNow ? <SearchingDriversAnimation /> : null}
      {hasDriver && phone ? (
        <View style={[styles.row, styles.wrap]}>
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
