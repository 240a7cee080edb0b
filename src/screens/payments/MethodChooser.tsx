import {Keyboard, Text} from 'react-native';
import {PaymentMethodList} from '@/components/payment/PaymentMethodList';
import {takesCard} from '@/domain/payment/options';
import type {PaymentOption} from '@/domain/payment/records';
import {Strings} from '@/languages/strings';
import type {MethodChoice} from '@/models/payment/useMethodChoice';
import {cards} from '@/platform/cards';
import {moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  options: readonly PaymentOption[];
  choice: MethodChoice;
  label?: (option: PaymentOption) => string;
  hasCardField?: (option: PaymentOption) => boolean;
  postalCodeEnabled?: boolean;
};

/** The method list with the card field under the chosen card option. */
export function MethodChooser({options, choice, label, hasCardField, postalCodeEnabled}: Props) {
  const styles = useStyles();
  if (!options.length) return <Text style={styles.empty}>{Strings.NO_PAYMENT_METHOD}</Text>;
  return (
    <PaymentMethodList
      options={options}
      selected={choice.selected}
      onPress={choice.toggle}
      label={label}
      renderCard={option =>
        (hasCardField ?? takesCard)(option) ? (
          <cards.CardField
            postalCodeEnabled={postalCodeEnabled}
            onChange={choice.onCardChange}
            onBlur={Keyboard.dismiss}
          />
        ) : null
      }
    />
  );
}

const useStyles = makeStyles(t => ({
  empty: {
    ...t.type('medium', 13, t.textSecondary),
    margin: 'auto',
    paddingVertical: moderateScaleVertical(24),
  },
}));
