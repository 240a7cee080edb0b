import {isSet} from '@/domain/flag';
import type {PaymentOption} from './records';

type Option = Pick<PaymentOption, 'id' | 'off_site'>;

const CASH = 1;
const CARD = 4;
const RAZORPAY = 10;

/** The only option that the app makes itself. */
export const CASH_OPTION: PaymentOption = {id: CASH, code: 'cod', title: 'Cash On Delivery', off_site: 0};

export const isHosted = ({off_site}: Option) => isSet(off_site);

const isInApp = (id: number) => (option: Option) => Number(option.id) === id && !isHosted(option);

export const isCash = isInApp(CASH);
export const isRazorpay = isInApp(RAZORPAY);
/** True for the one option whose card details are entered in the app. */
export const takesCard = isInApp(CARD);

/** For a plan, the id alone marks the card. */
export const hasCardId = ({id}: Option) => Number(id) === CARD;

export const isSameOption = (a: Option, b: Option | null | undefined) => String(a.id) === String(b?.id);

export const optionLabel = ({title, title_lng}: PaymentOption) => title_lng || title;
