import {StyleSheet, Text, View} from 'react-native';
import {DividerLine} from '@/components/DividerLine';
import {Tap} from '@/components/Tap';
import type {VariantOption, VariantSet} from '@/domain/catalogue/product';
import type {VariantChoice} from '@/domain/catalogue/variants';
import {readableOn} from '@/theme/contrast';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {useTheme} from '@/theme/theme';

type Props = {sets: readonly VariantSet[]; choice: VariantChoice; onToggle: (option: VariantOption) => void};

/** Sizes, colours and the like: one option of each. */
export function VariantSets({sets, choice, onToggle}: Props) {
  const styles = useStyles();
  return sets.map(set => (
    <View key={set.variant_type_id}>
      <Text style={styles.title}>{set.title}</Text>
      <View style={styles.options}>
        {set.options.map(option => {
          const isChosen = choice[set.variant_type_id] === option.id;
          const Option = Number(set.type) === 1 ? Chip : Swatch;
          return (
            <Tap
              key={option.id}
              disabled={set.options.length === 1}
              onPress={() => onToggle(option)}
              accessibilityLabel={option.title}
              accessibilityState={{selected: isChosen}}
              hitSlop={6}
            >
              <Option option={option} isChosen={isChosen} />
            </Tap>
          );
        })}
      </View>
      <DividerLine lineStyle={styles.rule} />
    </View>
  ));
}

type OptionProps = {option: VariantOption; isChosen: boolean};

function Chip({option, isChosen}: OptionProps) {
  const styles = useStyles();
  return (
    <View style={[styles.chip, isChosen && styles.chosenChip]}>
      <Text style={[styles.label, isChosen && styles.chosenLabel]}>{option.title}</Text>
    </View>
  );
}

/** The ring has the colour itself, as far as it can be seen on the ground: white and black would vanish. */
function Swatch({option: {hexacode}, isChosen}: OptionProps) {
  const {background} = useTheme();
  const styles = useStyles();
  const colour = (hexacode || '#FFFFFF').replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3');
  return (
    <View style={[styles.frame, isChosen && {borderColor: readableOn(background, colour, {keepHue: true})}]}>
      <View style={[styles.colour, {backgroundColor: colour}]} />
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
  rule: {marginVertical: moderateScaleVertical(16)},
  chip: {
    minHeight: moderateScale(34),
    justifyContent: 'center',
    paddingHorizontal: moderateScale(14),
    borderRadius: t.radius.sm,
    backgroundColor: t.sunken,
  },
  chosenChip: {backgroundColor: t.primary},
  label: t.type('medium', 12, t.textSoft),
  chosenLabel: {color: t.onPrimary},
  frame: {
    width: 34,
    height: 34,
    marginStart: -4, // the colour itself stands below the title
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: 'transparent',
  },
  colour: {
    width: 26,
    height: 26,
    borderRadius: 5,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: t.textFaint,
  },
}));
