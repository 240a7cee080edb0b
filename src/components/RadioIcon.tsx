import {Image} from 'react-native';
import {ImageMap} from '@/theme/images';
import {useTheme} from '@/theme/theme';

export function RadioIcon({isSelected}: {isSelected: boolean}) {
  const {accent, textMuted} = useTheme();
  return (
    <Image
      source={isSelected ? ImageMap.radioActive : ImageMap.radioInActive}
      style={{width: 20, height: 20, tintColor: isSelected ? accent : textMuted}}
    />
  );
}
