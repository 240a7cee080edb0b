import {Switch, type SwitchProps} from 'react-native';
import {useTheme} from '@/theme/theme';

const THUMB_COLOUR = '#FFFFFF';
const webProps = {activeThumbColor: THUMB_COLOUR}; // on the web, `thumbColor` applies only while the switch is off

/** A switch in the tenant's colour. */
export function Toggle(props: SwitchProps & {accessibilityLabel: string}) {
  const {primary, textMuted} = useTheme();
  return (
    <Switch
      trackColor={{true: primary, false: textMuted}}
      thumbColor={THUMB_COLOUR}
      {...webProps}
      {...props}
    />
  );
}
