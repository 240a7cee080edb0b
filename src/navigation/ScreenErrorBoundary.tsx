import {Component, type ReactNode} from 'react';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {clearHomeCache, reloadHomeCache} from '@/models/home/homeCache';

/**
 * Confines a render error to one screen, from which the user can go back or retry. The cause may be in the cached home
 * page or address book, which the tabs and many screens use. The next launch must not start with them again.
 */
export class ScreenErrorBoundary extends Component<
  {children: ReactNode},
  {hasError: boolean; isReloading: boolean}
> {
  override state = {hasError: false, isReloading: false};

  static getDerivedStateFromError = () => ({hasError: true});

  override componentDidCatch() {
    clearHomeCache();
  }

  /** Renders at once, in case the cause has gone, and again with current data. */
  retry = async () => {
    this.setState({hasError: false, isReloading: true});
    await reloadHomeCache();
    this.setState({hasError: false, isReloading: false});
  };

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <ScreenWrapper isLoading={this.state.isReloading}>
        <HeaderBar />
        <TryAgain onPress={() => void this.retry()} />
      </ScreenWrapper>
    );
  }
}
