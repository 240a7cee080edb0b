import {Text} from 'react-native';
import {Strings} from '@/languages/strings';
import {useTheme} from '@/theme/theme';
import {useBookingStyles} from './styles';

/** The small print under a courier's button. `lead` says which tap accepts it. */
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
