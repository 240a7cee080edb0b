import {Component, type ReactNode} from 'react';
import {HeaderBar} from '@/components/headers/HeaderBar';
import {TryAgain} from '@/components/lists/TryAgain';
import {ScreenWrapper} from '@/components/ScreenWrapper';

/** One screen that breaks does not take the others with it: it can be left, or drawn anew. */
export class ScreenErrorBoundary extends Component<{children: ReactNode}, {isBroken: boolean}> {
  override state = {isBroken: false};

  static getDerivedStateFromError = () => ({isBroken: true});

  override render() {
    if (!this.state.isBroken) return this.props.children;
    return (
      <ScreenWrapper>
        <HeaderBar />
        <TryAgain onPress={() => this.setState({isBroken: false})} />
      </ScreenWrapper>
    );
  }
}
