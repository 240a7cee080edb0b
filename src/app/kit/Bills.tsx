import {useState} from 'react';
import {BillLine} from '@/components/bill/BillLine';
import {ProductLine} from '@/components/bill/ProductLine';
import {TipChooser} from '@/components/bill/TipChooser';
import {Stepper} from '@/components/buttons/Stepper';
import {StarRow} from '@/components/StarRow';
import {nextTip, type Tip} from '@/domain/cart/tip';
import {Strings} from '@/languages/strings';
import {Example} from './Example';
import {sampleImage} from './samples';

const tipOptions = [
  {label: '5%', value: 1.7},
  {label: '10%', value: 3.4},
  {label: '15%', value: 5.1},
];

export function Bills() {
  const [quantity, setQuantity] = useState(2);
  const [tip, setTip] = useState<Tip>(null);
  const [stars, setStars] = useState(4);
  const stepper = (
    <Stepper
      quantity={quantity}
      onDecrement={() => setQuantity(Math.max(1, quantity - 1))}
      onIncrement={() => setQuantity(quantity + 1)}
      style={{width: 110}}
    />
  );
  return (
    <>
      <Example name="ProductLine, Stepper">
        <ProductLine
          image={sampleImage('/plate/steaming-bowl+egg/tomato.webp')}
          title="Ramen with soft egg"
          options={[{title: 'Size', option: '500 g'}]}
          addons={[{addon_title: 'Toppings', option_title: 'Spring onions', price: 1.5}]}
          amount={quantity * 14}
          quantity={stepper}
        />
      </Example>
      <Example name="TipChooser">
        <TipChooser
          options={tipOptions}
          tip={tip}
          onSelect={option => setTip(nextTip(tip, option))}
          onChangeAmount={amount => setTip({option: 'custom', amount})}
        />
      </Example>
      <Example name="BillLine">
        <BillLine label={Strings.SUBTOTAL} amount={34} showsZero />
        <BillLine label={Strings.DISCOUNT} amount={5} isDeduction />
        <BillLine label={Strings.TOTAL} amount={29} isTotal />
      </Example>
      <Example name="StarRow">
        <StarRow stars={stars} onRate={setStars} />
      </Example>
    </>
  );
}
