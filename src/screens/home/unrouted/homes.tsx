/*
 * Assembles three complete home screens. Each calls `useHome` once and hands that one model to the
 * views that need it, so a header and a body that both take it show the same loading, failure and
 * refresh state.
 */
import {ScreenWrapper} from '@/components/ScreenWrapper';
import {resolveToFirstMode} from '@/domain/home/serviceMode';
import {useHome} from '@/models/home/useHome';
import {DashBoardHeaderFour} from './DashBoardHeaderFour';
import {DashBoardHeaderThree} from './DashBoardHeaderThree';
import {DashBoardHeaderTwo} from './DashBoardHeaderTwo';
import {DashBoardSix} from './DashBoardSix';
import {DashBoardThree} from './DashBoardThree';
import {DashBoardTwo} from './DashBoardTwo';

// Home screens from the headers and bodies that no design uses. Each pair also fits a row of `dashboards.ts`.

export function HomeTwo() {
  const home = useHome();
  return (
    <ScreenWrapper>
      <DashBoardHeaderTwo home={home} />
      <DashBoardTwo home={home} />
    </ScreenWrapper>
  );
}

export function HomeThree() {
  const home = useHome();
  return (
    <ScreenWrapper extendsUnderTabBar>
      <DashBoardHeaderThree />
      <DashBoardThree home={home} />
    </ScreenWrapper>
  );
}

export function HomeFour() {
  // Uses the same mode resolver as layout 3 in `dashboards.ts`; the other two screens pass no
  // options.
  const home = useHome(undefined, {resolveMode: resolveToFirstMode});
  return (
    <ScreenWrapper extendsUnderTabBar>
      <DashBoardHeaderFour home={home} />
      <DashBoardSix home={home} />
    </ScreenWrapper>
  );
}
