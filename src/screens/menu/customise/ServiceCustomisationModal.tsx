import {Text, View} from 'react-native';
import {DividerLine} from '@/components/DividerLine';
import {Pill} from '@/components/buttons/Pill';
import {TallSheet} from '@/components/overlays/TallSheet';
import {ScheduleStep} from '@/components/schedule/ScheduleStep';
import {addonTitle} from '@/domain/catalogue/addons';
import {productTitle} from '@/domain/catalogue/productView';
import {Strings} from '@/languages/strings';
import {gutter} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {SheetBody, SheetButton, SheetFooter, Variants} from './SheetParts';
import type {Customisation, CustomisationProps} from './useCustomisation';
import {useServiceBooking} from './useServiceBooking';

/** Lets the user choose a service's options, adds it to the cart, and asks when it should start. */
export function ServiceCustomisationModal(props: CustomisationProps) {
  const styles = useStyles();
  const {choice, step, buttonLabel, onButtonPress, onStartChange} = useServiceBooking(props);
  const category = props.product.category?.category_detail?.translation?.[0]?.name;
  return (
    <TallSheet title={productTitle(props.product)} onClose={choice.close} headerStyle={styles.header}>
      <SheetBody
        details={choice.details}
        showsWholePictures
        note={category ? <Text style={styles.hint}>{`${Strings.IN} ${category}`}</Text> : null}
      >
        {step === 'schedule' ? (
          <ScheduleStep onStartChange={onStartChange} />
        ) : (
          <>
            <AddonPills choice={choice} />
            <Variants choice={choice} />
          </>
        )}
      </SheetBody>
      <SheetFooter choice={choice}>
        <SheetButton choice={choice} label={buttonLabel} onPress={onButtonPress} />
      </SheetFooter>
    </TallSheet>
  );
}

function AddonPills({choice}: {choice: Customisation}) {
  const styles = useStyles();
  return choice.addonSets.map(set => (
    <View key={set.addon_id}>
      <Text role="heading" style={styles.title}>{`${Strings.CHOICE_OF} ${set.title}`}</Text>
      <Text style={styles.hint}>{Strings.PLS_SELECT_ONE}</Text>
      <View style={styles.options}>
        {set.setoptions?.map(option => (
          <Pill
            key={option.id}
            role="checkbox"
            label={addonTitle(option)}
            isSelected={choice.addons[set.addon_id]?.includes(option.id) ?? false}
            onPress={() => choice.toggleAddon(set, option)}
          />
        ))}
      </View>
      <DividerLine lineStyle={styles.divider} />
    </View>
  ));
}

const useStyles = makeStyles(t => ({
  header: {paddingHorizontal: gutter, paddingTop: 10},
  title: {...t.type('bold', 14), marginBottom: 3},
  hint: t.type('regular', 11, t.textMuted),
  options: {flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginTop: 10},
  divider: {marginVertical: 14},
}));
