/*
 * Renders each variant set as a title, a wrapping row of pressable options and a divider. The
 * selection lives in the parent: `choice` decides which option looks selected, and a press only
 * reports the option through `onToggle`. The set's type picks the component that draws an option,
 * either one passed in by the caller or the chip or swatch defined here. That component only
 * draws, while the surrounding `Tap` handles presses, the disabled state and accessibility.
 */
import type {ComponentType} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {DividerLine} from '@/components/DividerLine';
import {Tap} from '@/components/Tap';
import type {VariantOption, VariantSet} from '@/domain/catalogue/product';
import type {VariantChoice} from '@/domain/catalogue/variants';
import {readableColourOn} from '@/theme/contrast';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

type Props = {
  sets: readonly VariantSet[];
  /**
   * Maps a set's `variant_type_id` to the id of its selected option.
   */
  choice: VariantChoice;
  /**
   * Also called for an option that is already selected, so the parent decides whether that clears
   * it.
   */
  onToggle: (option: VariantOption) => void;
  /** By default, the option of a set that has only one is shown but can't be selected. */
  canSelectOnlyOption?: boolean;
  /** Replace the default chip and square swatch. */
  TextOption?: ComponentType<OptionProps>;
  /**
   * Pass components defined outside a render. React treats a new function as a new component type
   * and would remount the options each time.
   */
  ColourOption?: ComponentType<OptionProps>;
};

/** Lists a product's variant sets, such as size and colour. Each allows one selected option. */
export function VariantSets({sets, choice, onToggle, canSelectOnlyOption, TextOption, ColourOption}: Props) {
  const styles = useStyles();
  return sets.map(set => (
    <View key={set.variant_type_id}>
      <Text style={styles.title}>{set.title}</Text>
      <View style={styles.options}>
        {set.options?.map(option => {
          // If `choice` is {7: 42}, option 42 of set 7 is selected. A set without an entry in
          // `choice` has no selected option.
          const isSelected = choice[set.variant_type_id] === option.id;
          // `Number` lets both 1 and '1' select the text style. Other values, including a missing
          // type, which becomes NaN, fall through to the colour style.
          const Option = Number(set.type) === 1 ? (TextOption ?? Chip) : (ColourOption ?? Swatch);
          return (
            <Tap
              key={option.id}
              disabled={!canSelectOnlyOption && set.options?.length === 1}
              onPress={() => onToggle(option)}
              accessibilityLabel={option.title}
              accessibilityState={{selected: isSelected}}
              hitSlop={6}
            >
              <Option option={option} isSelected={isSelected} />
            </Tap>
          );
        })}
      </View>
      <DividerLine lineStyle={styles.divider} />
    </View>
  ));
}

export type OptionProps = {option: VariantOption; isSelected: boolean};

function Chip({option, isSelected}: OptionProps) {
  const styles = useStyles();
  return (
    <View style={[styles.chip, isSelected && styles.selectedChip]}>
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{option.title}</Text>
    </View>
  );
}

/** The selection ring uses the swatch's colour, adjusted for contrast so that white and black stay visible. */
export function Swatch({
  option: {hexacode},
  isSelected,
  borderRadius,
}: OptionProps & {borderRadius?: number}) {
  // The ring is drawn on the screen's background, so its contrast is measured against that colour.
  const {background} = useTheme();
  const styles = useStyles();
  // Applied to the ring and the swatch alike, so their corners match. With 0 or no value, both
  // keep the radii from the stylesheet.
  const shape = borderRadius ? {borderRadius} : null;
  // Expands the short form by doubling each digit, so '#0af' becomes '#00aaff'. Six-digit colours
  // don't match the pattern and pass unchanged, and an empty or missing code becomes white.
  const colour = (hexacode || '#FFFFFF').replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3');
  return (
    <View
      style={[
        styles.ring,
        shape,
        isSelected && {borderColor: readableColourOn(background, colour, {keepHue: true})},
      ]}
    >
      <View style={[styles.swatch, shape, {backgroundColor: colour}]} />
    </View>
  );
}

const useStyles = makeStyles(t => ({
  title: t.type('medium', 14),
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: moderateScale(10),
    marginTop: moderateScaleVertical(10),
  },
  divider: {marginVertical: moderateScaleVertical(16)},
  chip: {
    minHeight: moderateScale(34),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(14),
    borderRadius: t.radius.sm,
    backgroundColor: t.surfaceVariant,
  },
  selectedChip: {backgroundColor: t.primary},
  label: t.type('medium', 12, t.textSecondary),
  selectedLabel: {color: t.onPrimary},
  ring: {
    width: 34,
    height: 34,
    marginStart: -4, // aligns the swatch, not its ring, with the title
    borderRadius: t.radius.sm,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
  },
  swatch: {
    width: 26,
    height: 26,
    borderRadius: t.radius.xs,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: t.textMuted,
  },
}));
