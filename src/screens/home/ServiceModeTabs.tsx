import {StyleSheet} from 'react-native';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import type {ServiceMode} from '@/domain/home/records';
import {Strings} from '@/languages/strings';
import type {HomeModel} from '@/models/home/useHome';
import {width} from '@/theme/sizes';

/** Nothing to choose, nothing to see. */
export function ServiceModeTabs({modes, mode, chooseMode}: Pick<HomeModel, 'modes' | 'mode' | 'chooseMode'>) {
  if (modes.length < 2) return null;
  const names: Record<ServiceMode, string> = {
    delivery: Strings.DELIVERY,
    dine_in: Strings.DINE_IN,
    takeaway: Strings.TAKEAWAY,
  };
  return (
    <TextTabBar
      tabBarItems={modes.map(each => ({mode: each, title: names[each], isActive: each === mode}))}
      onPress={tab => void chooseMode(tab.mode)}
      scrollEnabled={false}
      topBarMainView={{width: width / modes.length}}
      textStyle={styles.name}
    />
  );
}

const styles = StyleSheet.create({name: {textTransform: 'uppercase'}});
