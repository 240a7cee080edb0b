/*
 * Shows an overlay in which one line of an order can be picked for return. It holds no state of
 * its own: visibility, lines and the chosen id come from `model`, and taps, closing and confirming
 * go back to it. Lines are compared by `id`, so a product that was ordered twice gives two
 * separate choices. A line with a `product_return` stays listed but is disabled and has no radio
 * icon, and once that holds for the whole list the select button goes too.
 */
import {ScrollView, Text, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Overlay} from '@/components/overlays/Overlay';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {RadioIcon} from '@/components/RadioIcon';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {useCardStyles} from '@/theme/cards';
import {height, moderateScale, width} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {ReturnLine} from './ReturnLine';
import type {useReturnPicker} from './useReturnPicker';

export function ReturnPicker({model}: {model: ReturnType<typeof useReturnPicker>}) {
  const styles = useStyles();
  const card = useCardStyles();
  return (
    <Overlay label={Strings.RETURNORDER} visible={model.isVisible} onBack={model.close}>
      <View style={styles.dialog}>
        <SheetHeader title={Strings.RETURNORDER} onClose={model.close} style={styles.header} />
        <ScrollView bounces={false} contentContainerStyle={styles.content}>
          <Text style={card.text}>{Strings.DOYOUWANTTORETURNYOURORDER}</Text>
          <Text style={card.caption}>{Strings.SELECTITEMSFORRETURN}</Text>
          {model.lines.map(line => (
            <Tap
              key={line.id}
              role="radio"
              aria-checked={line.id === model.chosenId}
              disabled={Boolean(line.product_return)}
              onPress={() => model.toggle(line)}
              style={card.row}
            >
              <View style={card.flex}>
                <ReturnLine
                  line={line}
                  title={line.translation?.title || line.product_name}
                  size={width / 7}
                />
              </View>
              {line.product_return ? null : <RadioIcon isSelected={line.id === model.chosenId} />}
            </Tap>
          ))}
        </ScrollView>
        {model.lines.some(line => !line.product_return) ? (
          <GradientButton btnText={Strings.SELECT} onPress={model.confirm} />
        ) : null}
      </View>
    </Overlay>
  );
}

/**
 * The dialog's height is capped by the window: at 400 by 800 it is at most 800 - 200 = 600, and
 * longer lists scroll inside it. The header's negative margin takes back 8 of the 18 units of
 * padding above it.
 */
const useStyles = makeStyles(t => ({
  dialog: {
    maxHeight: height - width / 2,
    margin: moderateScale(20),
    padding: moderateScale(18),
    borderRadius: t.radius.xxl,
    backgroundColor: t.surface,
  },
  header: {marginTop: -moderateScale(8), marginBottom: 0},
  content: {gap: moderateScale(12), paddingBottom: moderateScale(18)},
}));
