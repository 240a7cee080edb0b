/*
 * Runs both celebrity designs against a sandbox: a letter group that fails to load must replace
 * the old tiles with a retry button, and a press on it must load the new group.
 */
import {fireEvent, screen} from '@testing-library/react-native';
import {Actions} from '@/actions/actions';
import {Strings} from '@/languages/strings';
import {openScreen} from '@test/openScreen';
import {startSandbox} from '@test/sandbox';
import {Celebrity, Celebrity2} from './Celebrity';

test.each(Object.entries({Celebrity, Celebrity2}))(
  '%s shows a retry button, not the previous group, when a letter group fails to load',
  async (_, Screen) => {
    const sandbox = startSandbox();
    await Actions.initApp();
    await openScreen({celebrity: () => Screen}, 'celebrity', undefined);
    await screen.findByText('Ada Morandi');

    // The rule applies once, so the first request for YZ fails and the one sent by the retry
    // button gets through.
    sandbox.network.rules.push({path: '/celebrity/YZ', kind: 'serverError', times: 1});
    fireEvent.press(screen.getByText('YZ'));
    const retry = await screen.findByRole('button', {name: Strings.TRY_AGAIN});
    expect(screen.queryByText('Ada Morandi')).toBeNull();

    fireEvent.press(retry);
    await screen.findByText('Yara Haddad');
    expect(screen.queryByText('Ada Morandi')).toBeNull();
    expect(sandbox.invalidRequests).toEqual([]);
  },
);
