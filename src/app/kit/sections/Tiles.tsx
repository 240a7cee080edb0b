/*
 * Shows category chips, icon cards, image cards, logo tiles and round images with sample pictures.
 * Only the chips are interactive: pressing one stores its index, which decides the active chip.
 * Some components get a finished image address from `address`, while others get the object that
 * `picture` returns.
 */
import {useState} from 'react';
import {View} from 'react-native';
import {CategoryChip} from '@/components/cards/CategoryChip';
import {CategoryIconCard} from '@/components/cards/CategoryIconCard';
import {ImageGridCard} from '@/components/cards/ImageGridCard';
import {LogoTile} from '@/components/cards/LogoTile';
import {Rail} from '@/components/lists/Rail';
import {RoundImage} from '@/components/pictures/RoundImage';
import {getImageUrl} from '@/domain/image';
import {picture} from '../samples';

const dishes = ['Pizza', 'Sushi', 'Salads and bowls', 'Bread'];
/**
 * Matched to `dishes` by index, so both lists must keep the same order and length: index 2 pairs
 * `Salads and bowls` with `green-salad`.
 */
const icons = ['pizza', 'sushi', 'green-salad', 'bread'];
/**
 * The keys are part of the picture's path, and the values are the names shown.
 */
const faces = {woman: 'Ada', 'person-beard': 'Bo Lindqvist', 'woman-curly-hair': 'Chiara Montefiore'};
/**
 * `as const` keeps the literal types that the style props require; plain strings would not
 * type-check.
 */
const row = {flexDirection: 'row', flexWrap: 'wrap'} as const;

const address = (path: string) => getImageUrl(picture(path).image_fit, path, '200/200');

/**
 * In the second row only index 0 asks for an SVG (`/icon/pizza.svg`) and the others for WebP, so
 * both formats are covered. The last logo tile and the last round image cover a broken and an
 * absent picture.
 */
export function Tiles() {
  const [chosen, choose] = useState(0);
  return (
    <View style={{gap: 20, paddingVertical: 10}}>
      <Rail
        data={dishes}
        keyOf={name => name}
        renderItem={(name, i) => (
          <CategoryChip
            text={name}
            icon={address(`/icon/${icons[i]}.webp`)}
            isActive={i === chosen}
            onPress={() => choose(i)}
          />
        )}
      />
      <View style={[row, {justifyContent: 'space-around'}]}>
        {dishes.map((name, i) => (
          <View key={name} style={{width: 80}}>
            <CategoryIconCard data={{name, icon: picture(`/icon/${icons[i]}.${i ? 'webp' : 'svg'}`)}} />
          </View>
        ))}
      </View>
      <View style={[row, {marginHorizontal: 16}]}>
        {Object.entries(faces).map(([face, name], i) => (
          <ImageGridCard key={face} cardIndex={i} data={{name, avatar: picture(`/face/${face}/rose.webp`)}} />
        ))}
      </View>
      <View style={row}>
        <LogoTile data={{name: 'Oat & Stone', image: picture('/logo/bread/sand.webp')}} />
        <LogoTile data={{translation: [{title: 'A drawing'}], icon: picture('/icon/cherries.svg')}} />
        <LogoTile data={{name: 'A picture that cannot be loaded', image: picture('/broken.webp')}} />
      </View>
      <View style={[row, {gap: 12, marginHorizontal: 16}]}>
        <RoundImage img={address('/logo/steaming-bowl/tomato.webp')} />
        <RoundImage size={34} img={address('/logo/bread/sand.webp')} />
        <RoundImage size={34} />
      </View>
    </View>
  );
}
