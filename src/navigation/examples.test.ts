import {tenants} from '../../sandbox/db/tenants';
import {listExamples} from '../../tools/lib/examples';
import {rootStack} from './rootStack';
import {getScreenForLayout, type RouteEntry} from './routeEntry';
import * as tabStacks from './stacks';

// Each getter returns the screen's name instead of the component.
jest.mock('./screensIndex', () => ({
  ScreensIndex: new Proxy({}, {get: (_, name) => () => name}),
}));

/** The launch screen replaces itself at once, and the tab navigators show their first route. */
const passedThrough = ['shortCode', 'tabRoutes', 'tabRoutesVendor'];

// In the order in which a launch looks for a route.
const entries = [...rootStack, ...tabStacks.homeStack, ...Object.values(tabStacks).flat()].filter(
  ({name}) => !passedThrough.includes(name),
);

function describeScreen(entry: RouteEntry, layout: unknown) {
  const getScreen = getScreenForLayout(entry, layout);
  return getScreen ? [`${entry.name}: ${getScreen()}`] : [];
}

test('every route has an example in each of its designs', () => {
  const shown = new Set(
    listExamples().flatMap(({route, tenant}) => {
      const layout = tenants()[tenant - 1]!.preferences.home_page_style;
      const entry = entries.find(({name}) => name === route);
      return entry ? describeScreen(entry, layout) : [];
    }),
  );
  const registered = new Set(
    entries.flatMap(entry => [1, 2, 3, 4].flatMap(layout => describeScreen(entry, layout))),
  );

  expect([...registered].filter(screen => !shown.has(screen))).toEqual([]);
});
