import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {Keyboard} from 'react-native';
import type {CabBookingParams} from '@/domain/booking/routeParams';
import {
  findStopsProblem,
  placeOf,
  tasksOf,
  withPlace,
  type Stop,
  type StopPlace,
  type StopsProblem,
} from '@/domain/booking/stops';
import type {StringKey} from '@/languages/en';
import {Strings} from '@/languages/strings';
import {useBusy} from '@/models/requests/useBusy';
import {showAlert} from '@/utils/feedback/dialogs';
import {showError} from '@/utils/feedback/messages';
import {useCategoryVendors} from './useCategoryVendors';

type StopsOptions = {
  categoryId: number | undefined;
  /** The pick-up to start with. */
  pickUp?: StopPlace | null;
  /** Sends the pick-up's coordinates with the vendor request. */
  sendsPickUp?: boolean;
  /** Sends each input's text with its task. */
  sendsText?: boolean;
  needsFirstDropOff?: boolean;
  noDropOffMessage?: StringKey;
};

export const PICK_UP_KEY = 0;

const emptyStop = (key: number): Stop => ({key, text: ''});

export const showUnchosenStop = () => showAlert('', Strings.PLEASE_FILL_ADDRESS, [{text: Strings.OK}]);

function showProblem(problem: StopsProblem, noDropOffMessage: StringKey = 'PLEASE_SELECT_DROP_OFF_LOCATION') {
  if (problem === 'notChosen') showUnchosenStop();
  else showError(Strings[problem === 'noPickUp' ? 'PLEASE_SELECT_PICKUP_LOCATION' : noDropOffMessage]);
}

/** The rows of a stops form: a pick-up and at least one drop-off. Rows are addressed by key, because they can move. */
export function useStops(options: StopsOptions) {
  const {categoryId, pickUp, sendsPickUp = false} = options;
  const navigation = useNavigation();
  const [stops, setStops] = useState(() => [
    pickUp ? withPlace(emptyStop(PICK_UP_KEY), pickUp) : emptyStop(PICK_UP_KEY),
    emptyStop(1),
  ]);
  const [currentKey, setCurrentKey] = useState(PICK_UP_KEY);
  // `submit` reads the rows after it has waited for requests.
  const latest = useRef(stops);
  const nextKey = useRef(2);
  const isPickUpTouched = useRef(Boolean(pickUp));
  const lookups = useRef(new Map<number, Promise<unknown>>());
  const getVendors = useCategoryVendors({categoryId, pickUp: stops[0]?.choice?.place, sendsPickUp});
  const {busy, run} = useBusy();

  function update(next: Stop[]) {
    latest.current = next;
    setStops(next);
  }

  /** Changes a row, and makes any place that is still loading for it stale. */
  function edit(key: number, change: (stop: Stop) => Stop) {
    if (key === PICK_UP_KEY) isPickUpTouched.current = true;
    lookups.current.delete(key);
    update(latest.current.map(stop => (stop.key === key ? change(stop) : stop)));
  }

  const setPlace = (key: number, place: StopPlace, label?: string) =>
    edit(key, stop => withPlace(stop, place, label));

  async function collect(): Promise<CabBookingParams | undefined> {
    await Promise.all(lookups.current.values());
    const rows = latest.current;
    const problem = findStopsProblem(rows, options.needsFirstDropOff);
    if (problem) return void showProblem(problem, options.noDropOffMessage);
    const tasks = tasksOf(rows, options.sendsText);
    const cabVendors = await getVendors(tasks[0]);
    if (latest.current !== rows) return undefined; // edited while waiting
    return {
      location: tasks.map(({latitude, longitude}) => ({latitude, longitude})),
      id: categoryId,
      tasks,
      cabVendors,
    };
  }

  return {
    stops,
    /** The row that receives the next chosen place. */
    currentKey,
    setCurrentKey,
    busy,
    setPlace,
    setText: (key: number, text: string) => edit(key, stop => (text ? {...stop, text} : emptyStop(key))),

    /** Fills in the pick-up, unless the user has already touched it. */
    prefillPickUp(place: StopPlace) {
      if (!isPickUpTouched.current) setPlace(PICK_UP_KEY, place);
    },

    /** Takes a place whose details are still loading. `label` is shown at once and stays the row's text. */
    choose(key: number, details: Promise<StopPlace | undefined>, label?: string) {
      Keyboard.dismiss();
      edit(key, ({text}) => ({key, text: label ?? text}));
      const lookup: Promise<void> = details.then(place => {
        if (lookups.current.get(key) !== lookup) return;
        if (place) setPlace(key, place, label);
        else lookups.current.delete(key);
      });
      lookups.current.set(key, lookup);
    },

    /** Also true while the details of a chosen place are loading, so that the user needn't wait for them. */
    isComplete: () => latest.current.every(stop => placeOf(stop) || lookups.current.has(stop.key)),
    add: () => update([...latest.current, emptyStop(nextKey.current++)]),

    /** The caller must also clear its suggestions, because a tap on one would now change another row. */
    remove(key: number) {
      lookups.current.delete(key);
      const rows = latest.current.filter(stop => stop.key !== key);
      const next = rows.find(stop => !placeOf(stop)) ?? rows.at(-1);
      if (key === currentKey && next) setCurrentKey(next.key);
      update(rows);
    },

    /** Checks the stops, waits for the vendors and passes both to `onReady`. */
    submit(onReady: (params: CabBookingParams) => void) {
      if (busy) return;
      Keyboard.dismiss();
      void run(async () => {
        const params = await collect();
        if (params && navigation.isFocused()) onReady(params);
      });
    },
  };
}
