import {useRef, useState, type ReactNode} from 'react';
import {getAuthToken} from '@/api/rejectIfSessionChanged';
import {DividerLine} from '@/components/DividerLine';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {readOutcome, type Outcome, type PaidRule} from '@/domain/payment/outcome';
import {confirmPayingAgain} from '@/models/payment/questions';
import {WebPage} from '@/platform/webPage';
import type {PageRequest} from '@/platform/webPage/types';

type Props = {
  title: string | undefined;
  page: PageRequest | undefined;
  rule: PaidRule;
  /** How long the provider's last page stays visible. */
  delayMs: number;
  /** Called for every URL that the page loads. */
  onNavigate?: (url: string) => void;
  /** Called at once, for the first outcome only. Resolves with false to stay on the page. */
  record?: (outcome: Outcome) => Promise<boolean> | void;
  /** Called after the delay, even if the user has gone back meanwhile. */
  leave: (outcome: Outcome) => void;
  /** True while the page is being requested. */
  isLoading?: boolean;
  /** Shown while there is no page. */
  children?: ReactNode;
};

/** Shows a provider's payment page and reads the outcome from the URLs that it loads. */
export function HostedPage({
  title,
  page,
  rule,
  delayMs,
  onNavigate,
  record,
  leave,
  isLoading,
  children,
}: Props) {
  const hasOutcome = useRef(false);
  /** True once the page has gone beyond its first URL, which is the only one that can be opened again. */
  const mayBePaid = useRef(false);
  const [hasFailed, setFailed] = useState(false);

  async function handleNavigation(url: string) {
    onNavigate?.(url);
    if (url === page?.url) return; // the URL that the server gave us is not the provider's answer
    mayBePaid.current = true;
    const outcome = readOutcome(url, rule);
    if (!outcome || hasOutcome.current) return;
    hasOutcome.current = true;
    const authToken = getAuthToken();
    const delay = new Promise(resolve => setTimeout(resolve, delayMs));
    const [mayLeave] = await Promise.all([record?.(outcome), delay]);
    // After an expired session, the landing screen must stay open.
    if (mayLeave !== false && authToken && getAuthToken() === authToken) leave(outcome);
  }

  function handleError(hasLoaded: boolean) {
    // A form may have been sent without a change of URL, and the OS may end the page while the user is in a bank's app.
    if (hasLoaded) mayBePaid.current = true;
    // A page that has reported its outcome must not be opened again: the user could pay twice.
    setFailed(!hasOutcome.current);
  }

  async function retry() {
    if (mayBePaid.current && !(await confirmPayingAgain())) return;
    mayBePaid.current = false;
    setFailed(false);
  }

  return (
    <ScreenWrapper isLoadingB={isLoading}>
      <HeaderBar centerTitle={title} />
      <DividerLine />
      {hasFailed ? (
        <TryAgain onPress={() => void retry()} />
      ) : page ? (
        <WebPage {...page} onNavigate={url => void handleNavigation(url)} onError={handleError} />
      ) : (
        children
      )}
    </ScreenWrapper>
  );
}
