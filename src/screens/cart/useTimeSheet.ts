import dayjs from 'dayjs';
import {useState} from 'react';

type Options = {
  /** The time selected so far. */
  time: string | null | undefined;
  /** The earliest time that the server allows. Defaults to now. */
  earliest?: string | null;
  /** Receives the confirmed time in ISO 8601. */
  onPick: (time: string) => void;
};

/** The state of a `DateTimeSheet` that selects a time in the future. */
export function useTimeSheet({time, earliest, onPick}: Options) {
  /** Set only while the sheet is open. */
  const [openedAt, setOpenedAt] = useState<dayjs.Dayjs>();
  const isDelayed = Boolean(earliest) && dayjs(earliest).isAfter(openedAt);
  const minimum = isDelayed ? dayjs(earliest) : openedAt;
  const suggested = isDelayed ? minimum : openedAt?.add(1, 'hour');
  const close = () => setOpenedAt(undefined);
  return {
    open: () => setOpenedAt(dayjs()),
    props: {
      visible: openedAt !== undefined,
      date: (time ? dayjs(time) : suggested)?.toDate(),
      minimumDate: minimum?.toDate(),
      onClose: close,
      onPick(date: Date) {
        close();
        onPick(date.toISOString());
      },
    },
  };
}
