/*
 * Opens a bottom sheet on one screen, moves to another and comes back, checking that the sheet
 * follows its screen's focus.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {useState} from 'react';
import {Text} from 'react-native';
import {goBack, openRoute} from '@/routing/navigate';
import {openScreen} from '@test/openScreen';
import {BottomSheetModal} from './BottomSheetModal';

function Page() {
  // Nothing sets this back to false, so the sheet can disappear only through the loss of focus.
  const [isOpen, setOpen] = useState(false);
  return (
    <>
      <Text onPress={() => setOpen(true)}>Open</Text>
      <BottomSheetModal label="Sheet" isModalVisible={isOpen} mainContainView={() => <Text>Sheet</Text>} />
    </>
  );
}

test('hides a sheet while another screen is focused and shows it again on return', async () => {
  await openScreen(
    {settings: () => Page, outerScreen: () => () => <Text>Sign in</Text>},
    'settings',
    undefined,
  );
  fireEvent.press(screen.getByText('Open'));
  await screen.findByText('Sheet');
  act(() => openRoute('outerScreen'));
  // Needs waiting for, because the overlay is removed only after its closing transition has
  // finished.
  await waitFor(() => expect(screen.queryByText('Sheet')).not.toBeOnTheScreen());
  expect(screen.getByText('Sign in')).toBeOnTheScreen();
  act(() => goBack());
  // Found without a second press on 'Open', since the page kept its state.
  await screen.findByText('Sheet');
});
