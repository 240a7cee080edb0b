import {useState} from 'react';
import {BillLine} from '@/components/bill/BillLine';
import {ProductLine} from '@/components/bill/ProductLine';
import {TipChooser} from '@/components/bill/TipChooser';
import {Stepper} from '@/components/buttons/Stepper';
import {StarRow} from '@/components/StarRow';
import {nextTip, type Tip} from '@/domain/cart/tip';
import {Strings} from '@/languages/strings';
import {picture} from './samples';
import {Show} from './Show';

const offers = [
  {label: '5%', value: 1.7},
  {label: '10%', value: 3.4},
  {label: '15%', value: 5.1},
];

export function Bills() {
  const [quantity, setQuantity] = useState(2);
  const [tip, setTip] = useState<Tip>(null);
  const [stars, rate] = useState(4);
  const stepper = (
    <Stepper
      quantity={quantity}
      less={() => setQuantity(Math.max(1, quantity - 1))}
      more={() => setQuantity(quantity + 1)}
      style={{width: 110}}
    />
  );
  return (
    <>
      <Show name="ProductLine, Stepper">
        <ProductLine
          picture={picture('/plate/steaming-bowl+egg/tomato.webp')}
          title="Ramen with soft egg"
          options={[{title: 'Size', option: '500 g'}]}
          addons={[{addon_title: 'Toppings', option_title: 'Spring onions', price: 1.5}]}
          amount={quantity * 14}
          quantity={stepper}
        />
      </Show>
      <Show name="TipChooser">
        <TipChooser
          offers={offers}
          tip={tip}
          onTap={offer => setTip(nextTip(tip, offer))}
          onType={amount => setTip({offer: 'custom', amount})}
        />
      </Show>
      <Show name="BillLine">
        <BillLine label={Strings.SUBTOTAL} amount={34} sum />
        <BillLine label={Strings.DISCOUNT} amount={5} less />
        <BillLine label={Strings.TOTAL} amount={29} total />
      </Show>
      <Show name="StarRow">
        <StarRow stars={stars} onRate={rate} />
      </Show>
    </>
  );
}
