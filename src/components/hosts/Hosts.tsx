import {useEffect, useSyncExternalStore, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {back} from '@/platform/back';
import {fill} from '@/theme/common';
import {tapGuard} from '@/utils/tapGuard';
import {overlays} from '../overlays/layers';
import {ActionSheetHost} from './ActionSheetHost';
import {AlertHost} from './AlertHost';
import {FlashHost} from './FlashHost';
import {ToastHost} from './ToastHost';

/** Wraps the app once, at its root, and draws whatever lies over it: sheets, questions, messages. */
export function Hosts({children}: {children: ReactNode}) {
  return (
    <View style={styles.fills}>
      <Below>{children}</Below>
      <Layers />
      <AlertHost />
      <ActionSheetHost />
      <ToastHost />
      <FlashHost />
      <TouchShield />
    </View>
  );
}

/** The app itself. While something covers it, screen readers pass it over and Back belongs to the cover. */
function Below({children}: {children: ReactNode}) {
  const covered = useSyncExternalStore(overlays.watch, () => overlays.top() !== undefined);
  useEffect(() => {
    if (!covered) return;
    return back.listen(() => {
      overlays.top()?.onBack?.();
      return true;
    });
  }, [covered]);
  return (
    <View style={styles.fills} aria-hidden={covered}>
      {children}
    </View>
  );
}

function Layers() {
  const layers = useSyncExternalStore(overlays.watch, overlays.all);
  return layers.map(layer => (
    <View key={layer.id} style={fill} pointerEvents={layer.leaving ? 'none' : 'auto'}>
      {layer.content}
    </View>
  ));
}

function TouchShield() {
  const isOn = useSyncExternalStore(tapGuard.watch, tapGuard.isOn);
  return isOn ? <View testID="touchShield" collapsable={false} style={fill} /> : null;
}

const styles = StyleSheet.create({fills: {flex: 1}});
