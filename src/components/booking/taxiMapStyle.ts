import {isClient} from '@/models/tenant/isClient';
import {mapStyleGrey} from '@/theme/mapStyles';

/** The taxi's maps are grey, except for one client that keeps the default colours. */
export const taxiMapStyle = () => (isClient('fennic') ? undefined : mapStyleGrey);
