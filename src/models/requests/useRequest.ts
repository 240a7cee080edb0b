import {useEffect, useEffectEvent, useState} from 'react';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {keepUnchanged} from '@/utils/keepUnchanged';
import {createRequestTracker} from '@/utils/requestTracker';
import {showApiError} from './showApiError';
import {useOnSignIn} from './useOnSignIn';

type Options = {
  /** Identifies what is loaded. When it changes, the data is discarded and loaded again. */
  key?: string | number;
  /** Sends no request by itself, for a caller that polls with `fetch` or loads on focus. */
  manual?: boolean;
};

/** Each scope has its own tracker, so that a callback from an earlier scope cannot affect the current one. */
type State<Data> = {
  scope: string;
  tracker: ReturnType<typeof createRequestTracker>;
  data?: Data;
  hasFailed?: boolean;
};

const initialState = (scope: string) => ({scope, tracker: createRequestTracker()});

/**
 * Loads one record. Only the latest request counts, and the data belongs to the currency that it was requested for: when
 * that changes, it is discarded. Unless `manual` is set, it is then loaded again, and also when the user signs in. `load`
 * receives the data loaded so far.
 */
export function useRequest<Data>(
  load: (previous: Data | undefined) => Promise<Data>,
  {key = '', manual = false}: Options = {},
) {
  const currency = useAppSelector(selectCurrency)?.id;
  const scope = JSON.stringify([currency, key]);
  const [state, setState] = useState<State<Data>>(() => initialState(scope));
  if (state.scope !== scope) setState(initialState(scope));
  const {tracker, data, hasFailed = false} = state;

  const updateState = (update: (current: State<Data>) => State<Data>) =>
    setState(current => (current.tracker === tracker ? update(current) : current));

  function fetch(): Promise<void> {
    const isLatest = tracker.start();
    return load(data).then(
      next => {
        if (!isLatest()) return;
        updateState(current => keepUnchanged(current, {...current, data: next, hasFailed: false}));
      },
      (error: unknown) => {
        if (!isLatest()) return;
        updateState(current => ({...current, hasFailed: true}));
        throw error;
      },
    );
  }

  const loadInitially = useEffectEvent(() => void fetch().catch(showApiError));
  useEffect(() => {
    if (!manual) loadInitially();
    return tracker.invalidate;
  }, [manual, tracker]);

  function reload() {
    updateState(current => ({...current, hasFailed: false}));
    return fetch().catch(showApiError);
  }

  useOnSignIn(() => {
    if (!manual) void reload();
  });

  return {
    /** Undefined until the first response. A failed reload keeps it. */
    data,
    /** True while there is neither data nor a failure to show. */
    isLoading: data === undefined && !hasFailed,
    /** True if the last request failed. */
    hasFailed,
    /** Loads again and shows the error if that fails. */
    reload,
    /** Loads again and leaves the error to the caller. */
    fetch,
    /** Updates loaded data after a mutation, and drops requests in flight, which would undo the update. */
    setData(update: (current: Data) => Data) {
      if (data !== undefined) tracker.invalidate();
      updateState(current =>
        current.data === undefined ? current : {...current, data: update(current.data)},
      );
    },
  };
}
