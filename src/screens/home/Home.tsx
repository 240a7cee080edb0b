/*
 * Picks a header and a body by the layout in the store and gives both the same home model, so that
 * they agree on mode and loading state; a place in the route's optional details goes into that
 * model.
 */
import type {StaticScreenProps} from '@react-navigation/native';
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {useHome} from '@/models/home/useHome';
import type {RouteParams} from '@/routing/params';
import {selectLayout} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {dashboardFor} from './dashboards';

export function Home({route}: StaticScreenProps<RouteParams['home']>) {
  const {Header, Body, options} = dashboardFor(useAppSelector(selectLayout));
  const home = useHome(route.params?.details, options);
  return (
    <ScreenWrapper extendsUnderTabBar>
      <Header home={home} />
      <Body home={home} />
    </ScreenWrapper>
  );
}
