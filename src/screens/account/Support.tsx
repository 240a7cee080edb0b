import {useState} from 'react';
import {View} from 'react-native';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {NoDataView} from '@/components/lists/NoDataView';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {Strings} from '@/languages/strings';
import {SupportChat} from '@/platform/supportChat';
import {selectPreferences, selectUser} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {useCommonStyles} from '@/theme/common';

/** The chat with the tenant's support team. */
export function Support() {
  const common = useCommonStyles();
  return (
    <ScreenWrapper>
      <HeaderBar centerTitle={Strings.SUPPORT} />
      <View style={common.headerTopLine} />
      <Chat />
    </ScreenWrapper>
  );
}

function Chat() {
  const user = useAppSelector(selectUser);
  const accountKey = useAppSelector(state => selectPreferences(state).customer_support_key);
  const [hasFailed, setFailed] = useState(false);
  if (!accountKey || !user) return <NoDataView />; // the session ended while the chat was open
  if (hasFailed) return <TryAgain onPress={() => setFailed(false)} />;
  return (
    <SupportChat
      accountKey={accountKey}
      visitor={{name: user.name ?? '', phone: String(user.phone_number ?? '')}}
      onError={() => setFailed(true)}
    />
  );
}
