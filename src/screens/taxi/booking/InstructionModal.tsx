import {ScrollView, Text, View} from 'react-native';
import {useBookingStyles} from '@/components/booking/styles';
import {GradientButton} from '@/components/buttons/GradientButton';
import {InputBox, type InputBoxProps} from '@/components/inputs/InputBox';
import {BottomSheetModal} from '@/components/overlays/BottomSheetModal';
import {SheetHeader} from '@/components/overlays/SheetHeader';
import {PhotoStrip} from '@/components/pictures/PhotoStrip';
import {Strings} from '@/languages/strings';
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
        <Photos {...form.photos} />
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

function Photos({photos, add, remove, retry}: RidePhotos) {
  const styles = useStyles();
  return (
    <View style={styles.field}>
      <PhotoStrip
        photos={photos.map(photo => ({...photo, uri: photo.image.path}))}
        onAdd={() => void add()}
        onRemove={remove}
        onRetry={retry}
        size={PHOTO_SIZE}
        addLabel={Strings.ADDIMAGE1}
        addIcon={ImageMap.icImageUpload}
        removeIcon={ImageMap.icClose3}
      />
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
}));
