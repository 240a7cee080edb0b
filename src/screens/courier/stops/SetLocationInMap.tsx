import type {StaticScreenProps} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {useBookingStyles} from '@/components/booking/styles';
import {PinMap} from '@/components/places/PinMap';
import {COURIER_FALLBACK_POSITION, toPoint} from '@/domain/booking/stops';
import {hasCoordinates} from '@/domain/place/homeLocation';
import {Strings} from '@/languages/strings';
import {getCurrentLocationFromApi} from '@/models/places/currentLocation';
import type {Point} from '@/platform/position/types';
import {openRoute} from '@/routing/navigate';
import type {RouteParams} from '@/routing/params';
import {selectLocation} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';

/**
 * Lets the user mark a stop of a courier job on the map. It starts at the device's position, near another stop or at the
 * home location.
 */
export function SetLocationInMap({route: {params}}: StaticScreenProps<RouteParams['SetLocationInMap']>) {
  const {buttonText} = useBookingStyles();
  const [position, setPosition] = useState<Point>();
  const home = useAppSelector(selectLocation);
  const near = params?.near ?? (hasCoordinates(home) ? home : COURIER_FALLBACK_POSITION);
  const hasMoved = useRef(false);
  useEffect(() => {
    getCurrentLocationFromApi().then(
      point => {
        // A slow GPS fix must not take the pin from where the user has put it.
        if (!hasMoved.current) setPosition(point);
      },
      () => undefined,
    );
  }, []);
  return (
    <PinMap
      key={position ? 'device' : 'fallback'}
      start={position ?? toPoint(near)}
      pinIcon={ImageMap.mapPin2}
      backIcon={ImageMap.backArrowCourier}
      confirmLabel={Strings.CONFIRMADDRESS}
      confirmLabelStyle={buttonText}
      onGestureStart={() => void (hasMoved.current = true)}
      onConfirm={details =>
        openRoute('multiselectcategory', {details, type: params?.type, addressType: params?.addressType})
      }
    />
  );
}
