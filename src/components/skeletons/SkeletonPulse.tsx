import {createContext, use, type ReactNode} from 'react';
import {View, type StyleProp, type ViewStyle} from 'react-native';
import {Pulse} from '@/platform/motion';

const InsidePulseContext = createContext(false);

/** Fades its children in and out. When nested, only the outermost instance animates. */
export function SkeletonPulse({style, children}: {style?: StyleProp<ViewStyle>; children: ReactNode}) {
  if (use(InsidePulseContext)) return <View style={style}>{children}</View>;
  return (
    <InsidePulseContext value>
      <Pulse style={style}>{children}</Pulse>
    </InsidePulseContext>
  );
}
