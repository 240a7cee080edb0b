import {Text} from 'react-native';
import {Stepper} from '@/components/buttons/Stepper';
import {AddonGroups} from '@/components/catalogue/AddonGroups';
import {productTitle} from '@/domain/catalogue/productView';
import {moneyInText} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {playHapticEffect} from '@/platform/haptics';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {makeStyles} from '@/theme/styles';
import {showSuccess} from '@/utils/feedback/messages';
import {ResizableSheet} from './ResizableSheet';
import {SheetBody, SheetButton, SheetFooter, Variants} from './SheetParts';
import {useCustomisation, type CustomisationProps} from './useCustomisation';

const withHaptic =
  <Arguments extends unknown[]>(action: (...args: Arguments) => unknown) =>
  (...args: Arguments) => {
    playHapticEffect('rigid');
    action(...args);
  };

/** Lets the user choose a product's add-ons, variant and quantity, and adds it to the cart. */
export function CustomisationSheet(props: CustomisationProps) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  const choice = useCustomisation(props, 'batch');
  const {price, quantity, addonsPrice, close} = choice;
  const amount = price === undefined ? '' : ` - ${moneyInText(currency, price * quantity + addonsPrice)}`;

  async function add() {
    if (!choice.validateAddons() || !(await choice.add())) return;
    showSuccess(Strings.PRODUCT_ADDED_SUCCESS);
    playHapticEffect('impactLight');
    close();
  }

  return (
    <ResizableSheet title={productTitle(props.product)} onClose={close}>
      <SheetBody
        details={choice.details}
        note={choice.isOutOfStock ? <Text style={styles.outOfStock}>{Strings.OUT_OF_STOCK}</Text> : null}
      >
        <AddonGroups
          sets={choice.addonSets}
          choice={choice.addons}
          incompleteSets={choice.incompleteSets}
          onToggle={withHaptic(choice.toggleAddon)}
        />
        <Variants choice={choice} />
      </SheetBody>
      {choice.canBeOrdered || choice.lookupStatus === 'unavailable' ? (
        <SheetFooter choice={choice}>
          <Stepper
            quantity={quantity}
            onDecrement={withHaptic(choice.isAtMinimum ? close : choice.decrease)}
            onIncrement={withHaptic(choice.increase)}
            style={styles.stepper}
          />
          <SheetButton choice={choice} label={Strings.ADD_ITEM + amount} onPress={withHaptic(add)} />
        </SheetFooter>
      ) : null}
    </ResizableSheet>
  );
}

const useStyles = makeStyles(t => ({
  outOfStock: t.type('medium', 12, t.danger),
  stepper: {width: 104, borderRadius: t.radius.lg},
}));
