/*
 * Maps preview names to screens; `DashBoardSix` opens `HomeFour`, which contains that body.
 */
import {HomeFour, HomeThree, HomeTwo} from './homes';

export const homePreviews = {
  DashBoardTwo: () => HomeTwo,
  DashBoardThree: () => HomeThree,
  DashBoardSix: () => HomeFour,
};
