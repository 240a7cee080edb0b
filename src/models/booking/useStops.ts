import {useNavigation} from '@react-navigation/native';
import {useRef, useState} from 'react';
import {Keyboard, type TextInput} from 'react-native';
import type {CabBookingParams} from '@/domain/booking/routeParams';
import {
  findMissingStop,
  isUnchosen,
  placeOf,
  tasksOf,
  withPlace,
  type Stop,
  type StopPlace,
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

/** The rows of a stops form: a pick-up and at least one drop-off. Rows are addressed by key, because they can move. */
export function useStops(options: StopsOptions) {
  const {categoryId, pickUp, sendsPickUp = false, noDropOffMessage} = options;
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
  const inputs = useRef<{[key: number]: TextInput | null}>({});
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

  /** Asks for the place of a stop. Its form shows suggestions for the typed text once the input has the focus. */
  function requestPlace(stop: Stop) {
    if (!isUnchosen(stop)) return showAlert('', Strings.PLEASE_FILL_ADDRESS, [{text: Strings.OK}]);
    showError(Strings.SELECT_SUGGESTED_PLACE);
    inputs.current[stop.key]?.focus();
  }

  async function collect(): Promise<CabBookingParams | undefined> {
    await Promise.all(lookups.current.values());
    const rows = latest.current;
    const missing = findMissingStop(rows, options.needsFirstDropOff);
    if (missing === 'pickUp') return void showError(Strings.PLEASE_SELECT_PICKUP_LOCATION);
    if (missing === 'dropOff')
      return void showError(Strings[noDropOffMessage ?? 'PLEASE_SELECT_DROP_OFF_LOCATION']);
    const unchosen = rows.find(isUnchosen);
    if (unchosen) return void requestPlace(unchosen);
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
    /** Returns the props for a row's input. */
    field: ({key, text}: Stop) => ({
      value: text,
      ref: (input: TextInput | null) => void (inputs.current[key] = input),
    }),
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

    /**
     * Returns true if every stop has a place, and otherwise asks for one. A chosen place counts while its details are
     * loading, so that the user needn't wait for them.
     */
    requirePlaces() {
      const stop = latest.current.find(each => !placeOf(each) && !lookups.current.has(each.key));
      if (stop) requestPlace(stop);
      return !stop;
    },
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
