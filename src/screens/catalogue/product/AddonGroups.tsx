/*
 * Lists the add-on groups of a product, each with its selection rule, an optional warning and a
 * checkbox per option. The component is controlled: ticks come from the choice it is given, and a
 * tap only reports the group and option to the parent. The parent therefore has to pass a new
 * choice before a tick changes on screen.
 */
import {Image, Text, View} from 'react-native';
import {DividerLine} from '@/components/DividerLine';
import {Tap} from '@/components/Tap';
import {needText, type AddonChoice} from '@/domain/catalogue/addons';
import type {AddonOption, AddonSet} from '@/domain/catalogue/product';
import {variantPrice} from '@/domain/catalogue/productView';
import {money} from '@/domain/money';
import {Strings} from '@/languages/strings';
import {selectCurrency} from '@/store/selectors';
import {useAppSelector} from '@/store/store';
import {ImageMap} from '@/theme/images';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

/**
 * The choice maps an addon_id to the ids of its ticked options. A group without an entry counts as
 * having nothing ticked.
 */
type Props = {
  /**
   * Drawn in the given order. The addon_id serves as React key and as the link to choice and
   * inNeed, so it must be unique here.
   */
  sets: readonly AddonSet[];
  choice: AddonChoice;
  /** Groups that must say that they lack a choice. */
  inNeed: readonly AddonSet[];
  /**
   * Called for every tap, even one that would go past max_select. Nothing in this component
   * enforces the limits that it prints.
   */
  onToggle: (set: AddonSet, option: AddonOption) => void;
};

/** What can be had with a product, group by group. */
export function AddonGroups({sets, choice, inNeed, onToggle}: Props) {
  // Groups in need are matched by addon_id and not by object identity, so inNeed may hold
  // different objects for the same groups.
  const styles = useStyles();
  return sets.map(set => (
    <View key={set.addon_id}>
      <Text role="heading" style={styles.title}>
        {`${Strings.CHOICE_OF} ${set.title}`}
      </Text>
      <Text style={styles.rule}>
        {[Strings.MIN, set.min_select, Strings.AND_MAX, set.max_select, Strings.SELECTION_ALLOWED].join(' ')}
      </Text>
      {inNeed.some(({addon_id}) => addon_id === set.addon_id) ? (
        <Text aria-live="polite" style={styles.need}>
          {needText(set)}
        </Text>
      ) : null}
      {set.setoptions.map(option => (
        <Option
          key={option.id}
          option={option}
          isTicked={choice[set.addon_id]?.includes(option.id) ?? false}
          onPress={() => onToggle(set, option)}
        />
      ))}
      <DividerLine lineStyle={styles.divider} />
    </View>
  ));
}

type OptionProps = {option: AddonOption; isTicked: boolean; onPress: () => void};

/**
 * One row that acts as a single checkbox. The checked state is passed to accessibility as well,
 * because the tick image alone says nothing to a screen reader. Only the first letter of the title
 * is raised: "extra cheese" becomes "Extra cheese".
 */
function Option({option, isTicked, onPress}: OptionProps) {
  const styles = useStyles();
  const currency = useAppSelector(selectCurrency);
  return (
    <Tap
      onPress={onPress}
      accessibilityRole="checkbox"
      accessibilityState={{checked: isTicked}}
      style={styles.option}
    >
      <Text style={styles.name}>{option.title.charAt(0).toUpperCase() + option.title.slice(1)}</Text>
      <Text style={styles.price}>{money(currency, variantPrice(option))}</Text>
      <Image source={isTicked ? ImageMap.check : ImageMap.unCheck} style={styles.tick} resizeMode="contain" />
    </Tap>
  );
}

/**
 * The row's minimum height is a fixed 44 so that it stays easy to hit on small screens, where
 * scaled sizes shrink.
 */
const useStyles = makeStyles(t => ({
  title: t.type('bold', 14),
  rule: {...t.type('regular', 11, t.textFaint), marginTop: moderateScaleVertical(3)},
  need: {...t.type('medium', 11, t.danger), marginTop: moderateScaleVertical(3)},
  option: {flexDirection: 'row', alignItems: 'center', gap: moderateScale(10), minHeight: 44},
  name: {...t.type('regular', 13), flex: 1},
  price: t.type('regular', 12, t.textSoft),
  tick: {width: 22, height: 22, tintColor: t.accent},
  divider: {marginVertical: moderateScaleVertical(10)},
}));
