import {ActivityIndicator, Image, ScrollView, Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {InputBox, type InputBoxProps} from '@/components/inputs/InputBox';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {fill} from '@/theme/common';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';
import type {RideBooking} from './useRideBooking';
import type {RidePhotos} from './useRidePhotos';

type Props = RideBooking['form'];

const PHOTO_SIZE = 56;

/** The vehicle's questions, an instruction for the driver, and photos. Closing it keeps what was entered. */
export const InstructionModal = (form: Props) => (
  <BottomSheetModal
    label={Strings.ORDER_DETAIL}
    isModalVisible={form.isOpen}
    onBackdropPress={form.close}
    mainContainView={() => <Form {...form} />}
  />
);

function Form(form: Props) {
  const styles = useStyles();
  const {text} = useBookingStyles();
  return (
    <>
      <SheetHeader title={Strings.ORDER_DETAIL} onClose={form.close} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.fields}>
        {form.questions.map(({question, answer, isRequired}, i) => (
          <Field
            key={i}
            label={question}
            isRequired={isRequired}
            placeholder={Strings.ANSWER}
            value={answer}
            onChangeText={typed => form.answer(i, typed)}
          />
        ))}
        <Field
          label={Strings.ADDINSTRACTION}
          isRequired
          error={form.isInstructionMissing ? Strings.PLEASEADDINSTRACTION : undefined}
          placeholder={Strings.INSTRUCTION}
          value={form.instruction}
          onChangeText={form.setInstruction}
        />
        <Text style={text}>{Strings.ADDIMAGE1}</Text>
        <PhotoStrip {...form.photos} />
      </ScrollView>
      <GradientButton btnText={Strings.SUBMIT} onPress={form.submit} marginTop={16} />
    </>
  );
}

function Field({
  label,
  isRequired,
  error,
  ...input
}: InputBoxProps & {label: string; isRequired?: boolean; error?: string}) {
  const styles = useStyles();
  const {text} = useBookingStyles();
  return (
    <View style={styles.field}>
      <Text style={text}>
        {isRequired ? <Text style={styles.error}>* </Text> : null}
        {label}
      </Text>
      <InputBox {...input} multiline submitBehavior="blurAndSubmit" accessibilityLabel={label} />
      {error ? <Text style={styles.error}>{error}</Text> : null}
    </View>
  );
}

function PhotoStrip({photos, add, remove, retry}: RidePhotos) {
  const styles = useStyles();
  const {icon} = useBookingStyles();
  return (
    <View style={styles.field}>
      <View style={styles.photos}>
        <Tap
          onPress={() => void add()}
          accessibilityLabel={Strings.ADDIMAGE1}
          style={[styles.photo, styles.add]}
        >
          <Image source={ImageMap.icImageUpload} style={icon} />
        </Tap>
        {photos.map(photo => (
          <View key={photo.id}>
            <Image source={{uri: photo.image.path}} style={styles.photo} />
            {photo.status === 'uploading' ? (
              <ActivityIndicator aria-label={Strings.LOADING} color="#FFFFFF" style={styles.cover} />
            ) : null}
            {photo.status === 'failed' ? (
              <Tap
                onPress={() => retry(photo)}
                accessibilityLabel={Strings.TRY_AGAIN}
                style={[styles.cover, styles.failed]}
              >
                <Text style={styles.mark}>!</Text>
              </Tap>
            ) : null}
            <Tap
              onPress={() => remove(photo)}
              accessibilityLabel={Strings.REMOVE}
              hitSlop={8}
              style={styles.remove}
            >
              <Image source={ImageMap.icClose3} />
            </Tap>
          </View>
        ))}
      </View>
      {photos.some(photo => photo.status === 'failed') ? (
        <Text style={styles.error}>{Strings.PHOTO_UPLOAD_FAILED}</Text>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  fields: {gap: 12},
  field: {gap: 6},
  error: t.type('medium', 12, t.danger),
  photos: {flexDirection: 'row', flexWrap: 'wrap', gap: 12},
  photo: {width: PHOTO_SIZE, height: PHOTO_SIZE, borderRadius: t.radius.md},
  add: {alignItems: 'center', justifyContent: 'center', backgroundColor: t.tint},
  cover: {
    ...fill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: t.radius.md,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  failed: {borderWidth: 2, borderColor: t.danger},
  mark: t.type('bold', 20, '#FFFFFF'),
  remove: {position: 'absolute', top: -6, end: -6, borderRadius: t.radius.full, backgroundColor: '#FFFFFF'},
}));
