/*
 * Renders each add-on set as a heading, its selection limits, an optional error and a list of
 * checkboxes. It keeps no state: what is ticked and which sets are in error come in as props, and
 * a tap goes out through `onToggle`. The parent must answer with a new `choice` for the tick to
 * change, and it alone has to enforce the limits, which are only displayed here.
 */
import {Image, Text, View} from 'react-native';
import {DividerLine} from '@/components/DividerLine';
import {Tap} from '@/components/Tap';
import {addonTitle, minSelectionText, type AddonChoice} from '@/domain/catalogue/addons';
import type {AddonOption, AddonSet} from '@/domain/catalogue/product';
import {variantPrice} from '@/domain/catalogue/productView';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {
  sets: readonly AddonSet[];
  choice: AddonChoice;
  /** The sets that show a "minimum required" error. */
  incompleteSets: readonly AddonSet[];
  /**
   * Receives the whole set along with the option, so the handler has the set's limits at hand.
   */
  onToggle: (set: AddonSet, option: AddonOption) => void;
};

/** Lists a product's add-on sets with a checkbox for each option. */
export function AddonGroups({sets, choice, incompleteSets, onToggle}: Props) {
  const styles = useStyles();
  // Errors are matched by `addon_id`, so `incompleteSets` may hold copies of the sets. `choice`
  // maps a set's id to the ids of its ticked options: with {7: [31]}, option 31 of set 7 is ticked
  // and 32 is not, and a set without an entry has nothing ticked. The comparison is strict, so the
  // text '31' would not match the number 31. A set without options still shows its heading and
  // limits.
  return sets.map(set => (
    <View key={set.addon_id}>
      <Text role="heading" style={styles.title}>
        {`${Strings.CHOICE_OF} ${set.title}`}
      </Text>
      <Text style={styles.limits}>
        {[Strings.MIN, set.min_select, Strings.AND_MAX, set.max_select, Strings.SELECTION_ALLOWED].join(' ')}
      </Text>
      {incompleteSets.some(({addon_id}) => addon_id === set.addon_id) ? (
        <Text aria-live="polite" style={styles.error}>
          {minSelectionText(set)}
        </Text>
      ) : null}
      {set.setoptions?.map(option => (
        <Option
          key={option.id}
          option={option}
          isSelected={choice[set.addon_id]?.includes(option.id) ?? false}
          onPress={() => onToggle(set, option)}
        />
      ))}
      <DividerLine lineStyle={styles.divider} />
    </View>
  ));
}

type OptionProps = {option: AddonOption; isSelected: boolean; onPress: () => void};

/**
 * Reads the currency from the store itself, so the parent doesn't have to pass it down. The whole
 * line is the tap target, and the checkbox image only mirrors `isSelected`, which is also given to
 * screen readers as the checked state.
 */
function Option({option, isSelected, onPress}: OptionProps) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  return (
    <Tap
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityState={{checked: isSelected}}
      style={styles.option}
    >
      <Text style={styles.name}>{addonTitle(option)}</Text>
      <Text style={styles.price}>{money(currency, variantPrice(option))}</Text>
      <Image
        source={isSelected ? ImageMap.check : ImageMap.unCheck}
        style={styles.checkbox}
        resizeMode="contain"
      />
    </Tap>
  );
}

/**
 * The name's `flex: 1` pushes price and checkbox to the end, which lines the checkboxes up across
 * options. The minimum height of 44 keeps short lines easy to tap.
 */
const useStyles = makeStyles(t => ({
  title: t.type('bold', 14),
  limits: {...t.type('regular', 11, t.textMuted), marginTop: moderateScaleVertical(3)},
  error: {...t.type('medium', 11, t.danger), marginTop: moderateScaleVertical(3)},
  option: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), minHeight: 44},
  name: {...t.type('regular', 13), flex: 1},
  price: t.type('regular', 12, t.textSecondary),
  checkbox: {width: 22, height: 22, tintColor: t.accent},
  divider: {marginVertical: moderateScaleVertical(10)},
}));
