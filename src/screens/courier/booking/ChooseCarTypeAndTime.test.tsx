import {act, fireEvent, screen} from '@testing-library/react-native';
import dayjs from 'dayjs';
import {Actions} from '@/actions/actions';
import {DateTimePicker} from '@/components/dates/DateTimePicker';
import {sampleBooking} from '@/domain/booking/sampleBooking';
import {Strings} from '@/languages/strings';
import {openScreen} from '@test/openScreen';
import {startSandbox} from '@test/sandbox';
import {ChooseCarTypeAndTime} from './ChooseCarTypeAndTime';

const press = async (name: string) => fireEvent.press((await screen.findAllByRole('button', {name})).at(-1)!);

test('"Pickup now" shows the present time and keeps the one that was chosen for later', async () => {
  startSandbox();
  await Actions.initApp();
  await openScreen(
    {ChooseCarTypeAndTime: () => ChooseCarTypeAndTime},
    'ChooseCarTypeAndTime',
    sampleBooking('courier'),
  );
  const chosen = dayjs().add(3, 'day');
  const title = new RegExp(chosen.format('YYYY-MM-DD'));
  await press(Strings.PICKUPLATER);
  act(() => screen.UNSAFE_getByType(DateTimePicker).props.onDateChange(chosen.toDate()));
  await press(Strings.BACK);
  await press(Strings.PICKUPNOW);
  await screen.findByRole('button', {name: Strings.CONFRIMANDPAY});
  expect(screen.queryByText(title)).not.toBeOnTheScreen();
  await press(Strings.BACK);
  await press(Strings.PICKUPLATER);
  await press(Strings.CONFRIMPICKUPTIME);
  expect(await screen.findByText(title)).toBeOnTheScreen();
});
