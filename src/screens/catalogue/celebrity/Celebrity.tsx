/*
 * Shows celebrities in a grid of tiles below a row of letter group tabs. Both exported screens
 * render CelebrityGrid. The selected group lives in useCelebrities: a press on a tab changes it,
 * which makes the hook reset the pages and load that group, while a press on a tile opens the
 * celebrity's own screen.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import {ImageGridCard} from '@/components/cards/ImageGridCard';
import {ListScreen} from '@/components/ListScreen';
import {TextTabBar} from '@/components/tabs/TextTabBar';
import {Strings} from '@/languages/strings';
import {moderateScale} from '@/theme/sizes';
import {TileGrid} from '../TileGrid';
import {useCelebrities} from './useCelebrities';

// The designs differ only in the line below the letter groups.

export const Celebrity = () => <CelebrityGrid tabBarStyle={styles.withoutLine} />;
export const Celebrity2 = () => <CelebrityGrid />;

function CelebrityGrid({tabBarStyle}: {tabBarStyle?: StyleProp<ViewStyle>}) {
  const {pages, tabs, selectTab, openCelebrity} = useCelebrities();
  // A tab is identified by its title, which the hook also uses to build the request, so titles
  // must stay unique and untranslated.
  return (
    <ListScreen title={Strings.CELEBRITIES}>
      <TextTabBar
        tabBarItems={tabs}
        onPress={({title}) => selectTab(title)}
        customContainerStyle={tabBarStyle}
        customTextContainerStyle={styles.tab}
      />
      <TileGrid
        pages={pages}
        renderTile={(celebrity, index) => (
          <ImageGridCard
            data={celebrity}
            cardIndex={index}
            withTextBG
            onPress={() => openCelebrity(celebrity)}
          />
        )}
      />
    </ListScreen>
  );
}

const styles = StyleSheet.create({
  withoutLine: {borderBottomWidth: 0},
  tab: {paddingHorizontal: moderateScale(16)},
});
