/*
 * Turns the requested documents into labelled rows, with the control chosen by `file_type`: a PDF
 * picker, a picture box or a text field. Any other type gets no control. The uploads live in the
 * form, in the same order as the documents, so a row's index links the two, and a row reports a
 * new upload through `onChange`.
 */
import {Text, View} from 'react-native';
import {Card} from '@/components/CardPage';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {Tap} from '@/components/Tap';
import type {RegistrationDocument} from '@/domain/content/records';
import {isSet} from '@/domain/flag';
import {Strings} from '@/languages/strings';
import {showApiError} from '@/models/requests/showApiError';
import {documents} from '@/platform/documents';
import {useCardStyles} from '@/theme/cards';
import {makeStyles} from '@/theme/styles';
import {LabelledControl} from '../LabelledControl';
import {PictureBox} from './PictureBox';
import type {DocumentUpload, SignupForm} from './useSignupForm';

/** The uploads that the page asks for. */
export function Documents({form}: {form: Pick<SignupForm<string>, 'documents' | 'uploads' | 'setUpload'>}) {
  // Without documents the card is left out too, so that no empty box appears in the form.
  if (!form.documents.length) return null;
  return (
    <Card>
      {form.documents.map((document, i) => (
        <DocumentUploadRow
          key={i}
          document={document}
          upload={form.uploads[i]}
          onChange={upload => form.setUpload(i, upload)}
        />
      ))}
    </Card>
  );
}

type RowProps = {
  document: RegistrationDocument;
  /**
   * Text for a 'Text' document, an object for a picked file, and undefined until there is either.
   */
  upload: DocumentUpload | undefined;
  onChange: (upload: DocumentUpload) => void;
};

function DocumentUploadRow({document, upload, onChange}: RowProps) {
  const styles = useStyles();
  const card = useCardStyles();
  // `||` also skips an empty `primary.name`, which `??` would keep.
  const name = document.primary?.name || document.name || '';
  // Separates a picked file from typed text, so that the file branches never read file properties
  // from a string.
  const file = typeof upload === 'object' ? upload : undefined;
  // A pick that yields nothing keeps the earlier upload, and a failed one is shown as an error.
  const choosePdf = () => documents.pickPdf().then(pdf => pdf && onChange(pdf), showApiError);
  // The `*` marks a required document on the visible label only; the controls get the plain name.
  return (
    <LabelledControl label={isSet(document.is_required) ? `${name}*` : name}>
      {document.file_type === 'Pdf' ? (
        <View style={card.row}>
          <Tap
            onPress={choosePdf}
            accessibilityLabel={`${Strings.CHOOSE_FILE}: ${name}`}
            style={styles.button}
          >
            <Text style={card.text}>{Strings.CHOOSE_FILE}</Text>
          </Tap>
          <Text numberOfLines={2} style={[file ? card.text : card.caption, card.flex]}>
            {file?.filename ?? Strings.NO_FILE_CHOSEN}
          </Text>
        </View>
      ) : document.file_type === 'Image' ? (
        <PictureBox label={name} uri={file && 'path' in file ? file.path : undefined} onPick={onChange} />
      ) : document.file_type === 'Text' ? (
        <BorderedTextInput
          placeholder={`${Strings.ENTER} ${name}`}
          value={typeof upload === 'string' ? upload : ''}
          onChangeText={onChange}
          marginBottom={0}
        />
      ) : null}
    </LabelledControl>
  );
}

const useStyles = makeStyles(t => ({
  button: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: t.radius.sm,
    backgroundColor: t.surfaceVariant,
  },
}));
