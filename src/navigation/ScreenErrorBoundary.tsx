import {Component, type ReactNode} from 'react';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';

/** Confines a render error to one screen, from which the user can go back or retry. */
export class ScreenErrorBoundary extends Component<{children: ReactNode}, {hasError: boolean}> {
  override state = {hasError: false};

  static getDerivedStateFromError = () => ({hasError: true});

  override render() {
    if (!this.state.hasError) return this.props.children;
    return (
      <ScreenWrapper>
        <HeaderBar />
        <TryAgain onPress={() => this.setState({hasError: false})} />
      </ScreenWrapper>
    );
  }
}
