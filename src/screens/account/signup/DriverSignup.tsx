/*
 * Lays out the driver application: personal details, vehicle details, transport types and
 * documents, then the submit button. Options and form state come from `useDriverSignup`; each
 * control writes its choice to the form, and what is shown as chosen is worked out from the form
 * on the next render. The selects and the transport tiles are drawn here and not by `Fields`, so
 * they have to show their own errors.
 */
import {ScrollView, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Card} from '@/components/CardPage';
import {FieldError} from '@/components/inputs/FieldError';
import {SelectBox} from '@/components/inputs/SelectBox';
import {Picture} from '@/components/pictures/Picture';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {makeStyles} from '@/theme/styles';
import {Documents} from './Documents';
import {splitList} from './fields';
import {Fields} from './FieldViews';
import {TagPicker} from './TagPicker';
import {useDriverSignup} from './useDriverSignup';
import type {SignupProps} from './useSignupForm';

/** The application to become a driver. */
export function DriverSignup(props: SignupProps) {
  const styles = useStyles();
  const {form, types, teams, tags, transportTypes, submit} = useDriverSignup(props);
  // `as const` keeps the names as literal types, which lets `form.setValue` and `form.field`
  // accept them as field names. The form stores an option's `value`; the label to show is looked
  // up from it, and is undefined while no option matches.
  const selects = [
    {name: 'driverType', label: Strings.TYPE, options: types},
    {name: 'driverTeam', label: Strings.TEAMS, options: teams},
  ] as const;
  // The form keeps the tags as one string: `join` turns ['3', '7'] into '3,7', and `splitList`
  // makes the list for the picker again. A tag value must therefore not contain a comma. If there
  // are no transport types, their whole card is left out, with its error text.
  return (
    <>
      <Card title={Strings.PERSONAL_DETAILS}>
        <View style={styles.row}>
          <Fields form={form} names={['driverPic']} />
        </View>
        <Fields form={form} names={['name', 'phoneNumber']} labelsAbove />
        {selects.map(({name, label, options}) => (
          <View key={name}>
            <SelectBox
              label={label}
              options={options}
              value={options.find(({value}) => value === form.values[name])?.label}
              onSelect={({value}) => form.setValue(name, value)}
            />
            <FieldError text={form.field(name).error} />
          </View>
        ))}
        <TagPicker
          tags={tags}
          selected={splitList(form.values.driverTags)}
          onChange={selected => form.setValue('driverTags', selected.join())}
        />
      </Card>
      <Card>
        <Fields
          form={form}
          names={['driverTransportDetails', 'driverUID', 'driverLicencePlate', 'driverColor']}
          labelsAbove
        />
      </Card>
      {transportTypes.length ? (
        <Card title={Strings.TRANSPORT_TYPE}>
          <ScrollView
            horizontal
            showsHorizontalScrollIndicator={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={styles.tiles}
          >
            {transportTypes.map(({value, image}, i) => {
              // The form holds a single transport value, so pressing another tile replaces the
              // choice, as `role="radio"` announces. The tiles show pictures without text, so
              // their spoken labels are numbered from 1: index 0 is read as 1.
              const isSelected = value === form.values.driverTransportType;
              return (
                <Tap
                  key={value}
                  role="radio"
                  aria-checked={isSelected}
                  accessibilityLabel={`${Strings.TRANSPORT_TYPE} ${i + 1}`}
                  onPress={() => form.setValue('driverTransportType', value)}
                  style={[styles.tile, isSelected && styles.selectedTile]}
                >
                  <Picture
                    source={image}
                    width={48}
                    height={48}
                    contentFit="contain"
                    style={styles.vehicle}
                  />
                </Tap>
              );
            })}
          </ScrollView>
          <FieldError text={form.field('driverTransportType').error} />
        </Card>
      ) : null}
      <Documents form={form} />
      <GradientButton btnText={Strings.SUBMIT} onPress={submit} />
    </>
  );
}

/**
 * A tile has a border of the same width whether selected or not, and only its colours change, so
 * selecting one doesn't shift its neighbours.
 */
const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row'},
  tiles: {gap: 10},
  tile: {padding: 8, borderWidth: 2, borderRadius: t.radius.lg, borderColor: t.border},
  selectedTile: {borderColor: t.accent, backgroundColor: t.tint},
  vehicle: {backgroundColor: 'transparent'},
}));
