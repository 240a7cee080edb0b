/*
 * Shows the small picture tiles: chips, icon cards, avatars, logos and round images. Selecting a
 * chip also changes the icon cards, since both rows are built from `dishes` and read `selected`.
 * Some tiles take an image reference from `sampleImage` and others a value already resolved by
 * `thumbnailUrl`. The logo and round image rows also cover a picture that cannot be loaded and a
 * missing one.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CategoryChip} from '@/components/cards/CategoryChip';
import {CategoryIconCard} from '@/components/cards/CategoryIconCard';
import {ImageGridCard} from '@/components/cards/ImageGridCard';
import {LogoTile} from '@/components/cards/LogoTile';
import {HorizontalList} from '@/components/lists/HorizontalList';
import {RoundImage} from '@/components/pictures/RoundImage';
import {resolveImageUrl} from '@/domain/image';
import {Example} from './Example';
import {sampleImage} from './samples';

/**
 * The keys are the file names in the icon paths and also the list keys, and the values are the
 * labels. Renaming a key therefore changes which image is requested.
 */
const dishes = {pizza: 'Pizza', sushi: 'Sushi', 'green-salad': 'Salads and bowls', bread: 'Bread'};
/**
 * The names grow in length to show how the card handles longer text.
 */
const avatars = {woman: 'Ada', 'person-beard': 'Bo Lindqvist', 'woman-curly-hair': 'Chiara Montefiore'};
/**
 * Without `as const` the value would widen to `string`, which `flexDirection` does not accept.
 */
const row = {flexDirection: 'row'} as const;

/**
 * For the components that want a resolved image instead of a reference; the size is fixed at
 * '200/200'.
 */
const thumbnailUrl = (path: string) => resolveImageUrl(sampleImage(path), '200/200');

export function Tiles() {
  // Holds a key of `dishes`, not a label. After a press on Sushi it is 'sushi': that chip is
  // active, its icon card asks for '/icon/sushi.svg', and the pizza card goes back to
  // '/icon/pizza.webp'.
  const [selected, setSelected] = useState('pizza');
  return (
    <>
      <Example name="CategoryChip">
        <HorizontalList
          data={Object.entries(dishes)}
          keyExtractor={([icon]) => icon}
          renderItem={([icon, name]) => (
            <CategoryChip
              text={name}
              icon={thumbnailUrl(`/icon/${icon}.webp`)}
              isActive={icon === selected}
              onPress={() => setSelected(icon)}
            />
          )}
          style={{marginHorizontal: -16}}
        />
      </Example>
      <Example name="CategoryIconCard">
        <View style={row}>
          {Object.entries(dishes).map(([icon, name]) => (
            <View key={icon} style={{flex: 1}}>
              <CategoryIconCard
                data={{name, icon: sampleImage(`/icon/${icon}.${icon === selected ? 'svg' : 'webp'}`)}}
              />
            </View>
          ))}
        </View>
      </Example>
      <Example name="ImageGridCard">
        <View style={row}>
          {Object.entries(avatars).map(([avatar, name], i) => (
            <ImageGridCard
              key={avatar}
              cardIndex={i}
              data={{name, avatar: sampleImage(`/face/${avatar}/rose.webp`)}}
            />
          ))}
        </View>
      </Example>
      <Example name="LogoTile">
        <View style={[row, {marginHorizontal: -16}]}>
          <LogoTile data={{name: 'Oat & Stone', image: sampleImage('/logo/bread/sand.webp')}} />
          <LogoTile data={{translation: [{title: 'A drawing'}], icon: sampleImage('/icon/cherries.svg')}} />
          <LogoTile data={{name: 'A picture that cannot be loaded', image: sampleImage('/broken.webp')}} />
        </View>
      </Example>
      <Example name="RoundImage">
        <View style={[row, {gap: 12}]}>
          <RoundImage img={thumbnailUrl('/logo/steaming-bowl/tomato.webp')} />
          <RoundImage size={34} img={thumbnailUrl('/logo/bread/sand.webp')} />
          <RoundImage size={34} />
        </View>
      </Example>
    </>
  );
}
