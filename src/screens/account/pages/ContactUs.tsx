/*
 * Lays out the contact form: the shared person fields, a multiline message and a submit button,
 * all bound to the state in `useContactForm`. Typing goes to the form, and a press goes to the
 * hook's `submit`, which validates and sends. The hook's `busy` flag is passed on to the titled
 * screen around the form.
 */
import {Image, StyleSheet, View} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Card, CardPage} from '@/components/CardPage';
import {BorderedTextInput} from '@/components/inputs/BorderedTextInput';
import {borderedKit} from '@/components/inputs/kits/borderedKit';
import {PersonFields} from '@/components/inputs/PersonFields';
import {TitledScreen} from '@/components/TitledScreen';
import {Strings} from '@/languages/strings';
import {ImageMap} from '@/theme/images';
import {moderateScaleVertical} from '@/theme/sizes';
import {useContactForm} from './useContactForm';

export function ContactUs() {
  // `country` travels beside `form` because the calling code is not one of the form's values; the
  // hook joins it to the phone number only when it sends.
  const {form, country, busy, submit} = useContactForm();
  return (
    <TitledScreen title={Strings.CONTACT_USS} busy={busy}>
      <CardPage>
        <Card>
          <Image source={ImageMap.contactIllustration} style={styles.illustration} />
          <View>
            <PersonFields kit={borderedKit} form={form} country={country} nextField="message" />
            <BorderedTextInput
              {...form.field('message')}
              multiline
              autoCapitalize="sentences"
              placeholder={Strings.MESSSAGE_FOR_US}
              containerStyle={styles.message}
            />
            <GradientButton btnText={Strings.SUBMIT} onPress={submit} />
          </View>
        </Card>
      </CardPage>
    </TitledScreen>
  );
}

const styles = StyleSheet.create({
  illustration: {width: '100%', height: moderateScaleVertical(130), resizeMode: 'contain'},
  message: {height: moderateScaleVertical(108)},
});
