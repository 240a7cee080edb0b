import {useEffect, useSyncExternalStore, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {back} from '@/platform/back';
import {fill} from '@/theme/common';
import {tapGuard} from '@/utils/tapGuard';
import {useIsAfterFirstCommit} from '@/utils/useIsAfterFirstCommit';
import {overlays} from '../overlays/layers';
import {ActionSheetHost} from './ActionSheetHost';
import {AlertHost} from './AlertHost';
import {FlashHost} from './FlashHost';
import {ToastHost} from './ToastHost';

/** Wraps the app's root and renders everything that appears above it: sheets, alerts and messages. */
export function Hosts({children}: {children: ReactNode}) {
  return (
    <View style={styles.flex}>
      <AppContent>{children}</AppContent>
      <Layers />
      <MessageHosts />
      <TouchShield />
    </View>
  );
}

/** Left out of the launch's first frame. Messages are queued until their host has mounted. */
function MessageHosts() {
  if (!useIsAfterFirstCommit()) return null;
  return (
    <>
      <AlertHost />
      <ActionSheetHost />
      <ToastHost />
      <FlashHost />
    </>
  );
}

/** While an overlay is open, hides the app from screen readers and sends back presses to the top overlay. */
function AppContent({children}: {children: ReactNode}) {
  const isCovered = useSyncExternalStore(overlays.subscribe, () => overlays.getTop() !== undefined);
  useEffect(() => {
    if (!isCovered) return;
    return back.listen(() => {
      overlays.getTop()?.onBack?.();
      return true;
    });
  }, [isCovered]);
  return (
    <View style={styles.flex} aria-hidden={isCovered}>
      {children}
    </View>
  );
}

function Layers() {
  const layers = useSyncExternalStore(overlays.subscribe, overlays.getAll);
  return layers.map(layer => (
    <View key={layer.id} style={fill} pointerEvents={layer.leaving ? 'none' : 'auto'}>
      {layer.content}
    </View>
  ));
}

function TouchShield() {
  const isOn = useSyncExternalStore(tapGuard.subscribe, tapGuard.isActive);
  return isOn ? <View testID="touchShield" collapsable={false} style={fill} /> : null;
}

const styles = StyleSheet.create({flex: {flex: 1}});
