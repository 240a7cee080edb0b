import {createContext, use, type ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {Breath} from '@/platform/motion';

const Within = createContext(false);

/** Lets everything inside fade softly in and out. However deep skeletons are nested, one view is animated. */
export function SkeletonPulse({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  if (use(Within)) return <View style={style}>{children}</View>;
  return (
    <Within value>
      <Breath style={style}>{children}</Breath>
    </Within>
  );
}
