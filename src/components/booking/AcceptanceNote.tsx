import {Text} from 'react-native';
import {Strings} from '@/languages/strings';
import {useTheme} from '@/theme/theme';
import {useBookingStyles} from './styles';

/** States what the user accepts with the button above. `lead` is the first line, which depends on the button. */
export function AcceptanceNote({lead}: {lead: string}) {
  const {caption, centred} = useBookingStyles();
  const {accent} = useTheme();
  return (
    <Text style={[caption, centred]}>
      {`${lead.trim()}\n${Strings.DOESNTCONTAIN}`}
      <Text style={{color: accent}}>{Strings.ILLEGAL_ITESM}</Text>
    </Text>
  );
}
