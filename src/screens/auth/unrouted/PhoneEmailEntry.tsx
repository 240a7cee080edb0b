import {useState} from 'react';
import {Image, Text, View} from 'react-native';
import {underlinedKit} from '@/components/inputs/kits/underlinedKit';
import {Tap} from '@/components/Tap';
import {Strings} from '@/languages/strings';
import {usePhoneCountry} from '@/models/forms/usePhoneCountry';
import {openRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {makeStyles} from '@/theme/styles';
import {SignupPrompt} from '../PromptWithLink';
import {EntryPage, required} from './EntryPage';

const modeNames = {email: 'Email address', phone: 'Phone number'};

type Mode = keyof typeof modeNames;

/** Asks for an e-mail address or a phone number, and passes it to the code screen. It sends no request. */
export function PhoneEmailEntry() {
  const [mode, setMode] = useState<Mode>('email');
  const [email, setEmail] = useState('');
  const [phoneNumber, setPhoneNumber] = useState('');
  const country = usePhoneCountry();

  const selectMode = (selected: Mode) => {
    setMode(selected);
    if (selected === 'email') setEmail('');
  };

  const next = () =>
    openRoute(
      'OtpVerfication',
      mode === 'phone'
        ? {username: phoneNumber, dialCode: country.callingCode, countryData: country.cca2}
        : {username: email, dialCode: '', countryData: ''},
    );

  return (
    <EntryPage
      title={Strings.ENTER_YOUR}
      titleControl={<ModeMenu mode={mode} onSelect={selectMode} />}
      hint={mode === 'phone' ? Strings.ENTER_YOUR_PHONE_NUMBER : Strings.ENTER_YOUR_EMAIL_PASSWORD}
      onNext={next}
      footer={<SignupPrompt />}
    >
      {mode === 'phone' ? (
        <underlinedKit.PhoneInput
          {...country}
          placeholder={required(Strings.PHONE_NUMBER)}
          phoneNumber={phoneNumber}
          onChangePhone={setPhoneNumber}
        />
      ) : (
        <underlinedKit.Input
          label={required(Strings.EMAIL)}
          value={email}
          onChangeText={setEmail}
          inputMode="email"
          autoCapitalize="none"
        />
      )}
    </EntryPage>
  );
}

function ModeMenu({mode, onSelect}: {mode: Mode; onSelect: (mode: Mode) => void}) {
  const [isOpen, setOpen] = useState(false);
  const styles = useStyles();
  const renderOption = (option: Mode) => (
    <Tap
      onPress={() => {
        setOpen(false);
        onSelect(option);
      }}
      style={styles.option}
    >
      <Text style={styles.optionText}>{modeNames[option]}</Text>
    </Tap>
  );
  return (
    <View>
      <Tap accessibilityState={{expanded: isOpen}} onPress={() => setOpen(!isOpen)} style={styles.button}>
        <Text style={styles.current}>{modeNames[mode]}</Text>
        <Image source={ImageMap.dropDownNew} style={styles.chevron} />
      </Tap>
      {isOpen ? (
        <View style={styles.menu}>
          {renderOption('email')}
          <View style={styles.divider} />
          {renderOption('phone')}
        </View>
      ) : null}
    </View>
  );
}

const useStyles = makeStyles(t => ({
  button: {flexDirection: 'row', alignItems: 'center', gap: 6},
  current: {...t.type('bold', 20, t.accent), textDecorationLine: 'underline'},
  chevron: {tintColor: t.accent},
  menu: {
    position: 'absolute',
    top: '100%',
    end: 0,
    minWidth: 150,
    marginTop: 6,
    borderWidth: 1,
    borderColor: t.border,
    borderRadius: t.radius.md,
    backgroundColor: t.surface,
  },
  option: {padding: 14},
  optionText: t.type('medium', 13),
  divider: {height: 1, backgroundColor: t.border},
}));
