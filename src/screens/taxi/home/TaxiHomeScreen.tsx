/*
 * Builds the taxi home's model from the place in the route parameters, if there is one, and hands
 * it to the body, with a loader during the pause after a pick-up time is set.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import type {RouteParams} from '@/routing/params';
import {TaxiHomeDashbord} from './TaxiHomeDashbord';
import {useTaxiHome} from './useTaxiHome';

export function TaxiHomeScreen({route}: StaticScreenProps<RouteParams['taxiHomeScreen']>) {
  const home = useTaxiHome(route.params?.details);
  return (
    <ScreenWrapper extendsUnderTabBar isLoading={home.schedule.isWaiting}>
      <TaxiHomeDashbord home={home} />
    </ScreenWrapper>
  );
}
