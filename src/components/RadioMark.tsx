import {Image} from 'react-native';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';

/** The ring before a choice. Only the chosen one wears the tenant's colour. */
export function RadioMark({isOn}: {isOn: boolean}) {
  const {accent, textFaint} = useTheme();
  return (
    <Image
      source={isOn ? ImageMap.radioActive : ImageMap.radioInActive}
      style={{width: 20, height: 20, tintColor: isOn ? accent : textFaint}}
    />
  );
}
