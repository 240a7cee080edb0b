import type {ReactNode} from 'react';
import {ScrollView} from 'react-native';
import {GradientButton} from '@/components/buttons/GradientButton';
import {TitledScreen} from '@/components/TitledScreen';
import {KeyboardAvoider} from '@/platform/keyboard';
import {moderateScale, moderateScaleVertical} from '@/theme/sizes';
import {makeStyles} from '@/theme/styles';

type Props = {title: string; busy: boolean; buttonText: string; onSubmit: () => void; children: ReactNode};

/** The frame of the screens on which a method is chosen: a scrolling body, and a button above the keyboard. */
export function PaymentForm({title, busy, buttonText, onSubmit, children}: Props) {
  const styles = useStyles();
  return (
    <TitledScreen title={title} busy={busy}>
      <KeyboardAvoider style={styles.flex}>
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
          {children}
        </ScrollView>
        <GradientButton
          btnText={buttonText}
          onPress={onSubmit}
          marginTop={moderateScaleVertical(12)}
          marginBottom={moderateScaleVertical(16)}
          containerStyle={styles.button}
        />
      </KeyboardAvoider>
    </TitledScreen>
  );
}

const useStyles = makeStyles(() => ({
  flex: {flex: 1},
  body: {flexGrow: 1, gap: moderateScaleVertical(14), padding: moderateScale(16)},
  button: {marginHorizontal: moderateScale(16)},
}));
