/*
 * Shows the vendor application as two cards of fields, the page's documents, a terms checkbox and
 * a submit button. One form object from `useSignupForm` holds the entries, and each `Fields` block
 * picks its inputs from it by their keys in `vendorFields`. Submitting hands `run` a task that
 * calls `form.send`, which posts the whole table and not just what is on screen: the calling code
 * and country are never listed here, but are sent with the phone number's country.
 */
import {Image, Text, View} from 'react-native';
import {Actions} from '@/actions/actions';
import {GradientButton} from '@/components/buttons/GradientButton';
import {Card} from '@/components/CardPage';
import {Tap} from '@/components/Tap';
import {PRIVACY_PAGE} from '@/domain/content/records';
import {Strings} from '@/languages/strings';
import {openRoute, pushRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {textScale} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';
import {Documents} from './Documents';
import {vendorFields} from './fields';
import {Fields} from './FieldViews';
import {useSignupForm, type SignupProps} from './useSignupForm';

/** The application to become a vendor. Only the back end validates it. */
export function VendorSignup({page, run}: SignupProps) {
  const styles = useStyles();
  // A page without a document list counts as one that asks for none.
  const form = useSignupForm(vendorFields, page.vendor_registration_documents ?? []);
  // Flags are kept as the strings '0' and '1' and start as '0', so the box is unticked at first.
  // Submitting doesn't look at this value; it travels as the `check_conditions` part.
  const hasAccepted = form.values.isTermsConditions === '1';
  return (
    <>
      <Card title={Strings.PERSONAL_DETAILS}>
        <Fields
          form={form}
          names={['fullname', 'email', 'phoneNumber', 'title', 'password', 'confirm_password']}
        />
      </Card>
      <Card title={Strings.STORE_DETAILS}>
        <View style={styles.row}>
          <Fields form={form} names={['vendorLogo', 'vendorBanner']} />
        </View>
        <Fields form={form} names={['vendor_name', 'description', 'address', 'website']} />
        <View style={styles.row}>
          <Fields form={form} names={['isDineIn', 'isTakeaway', 'isDelivery']} />
        </View>
      </Card>
      <Documents form={form} />
      <View style={styles.terms}>
        <Tap
          role="checkbox"
          aria-checked={hasAccepted}
          accessibilityLabel={`${Strings.I_ACCEPT} ${Strings.TERMS_CONDITIONS}`}
          onPress={() => form.setValue('isTermsConditions', hasAccepted ? '0' : '1')}
          style={styles.checkbox}
        >
          <Image source={hasAccepted ? ImageMap.check : ImageMap.unCheck} style={styles.check} />
        </Tap>
        <Text style={styles.text}>
          {Strings.I_ACCEPT}{' '}
          <Text
            role="link"
            onPress={() => openRoute('webViewScreen', {url: page.terms_and_conditions})}
            style={styles.link}
          >
            {Strings.TERMS_CONDITIONS}
          </Text>{' '}
          {Strings.HAVE_READ}{' '}
          {/* Pushed, because `openRoute` would load the page into this screen and discard the form. */}
          <Text role="link" onPress={() => pushRoute('weblinks', PRIVACY_PAGE)} style={styles.link}>
            {Strings.PRIVACY_POLICY}
          </Text>
        </Text>
      </View>
      <GradientButton
        btnText={Strings.SUBMIT}
        onPress={() => run(() => form.send(Actions.vendorRegisteration))}
      />
    </>
  );
}

/**
 * The padding makes the checkbox's touch area 44 wide and high: 11 + 22 + 11. The text needs
 * `flex: 1` to wrap in the space left beside it.
 */
const useStyles = makeStyles(t => ({
  row: {flexDirection: 'row', gap: 12},
  terms: {flexDirection: 'row', alignItems: 'center'},
  checkbox: {padding: 11},
  check: {width: 22, height: 22, tintColor: t.accent},
  text: {...t.type('regular', 12), flex: 1, lineHeight: textScale(19)},
  link: {...t.type('medium', 12, t.accent), textDecorationLine: 'underline'},
}));
