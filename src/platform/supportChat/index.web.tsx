import {buildSettings} from '@/config';
import {launch} from '../launch';
import {WebPage} from '../webPage';
import type {SupportChatComponent} from './types';

/** The sandbox's page, which stands in for the provider's widget. */
export const SupportChat: SupportChatComponent = ({accountKey, visitor}) => {
  const query = new URLSearchParams({key: accountKey, ...visitor});
  return <WebPage url={`${launch.origin ?? buildSettings.backEnd}/pages/support/chat?${query}`} />;
};
