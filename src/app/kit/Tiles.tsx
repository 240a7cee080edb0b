import {useState} from 'react';
import {View} from 'react-native';
import {CategoryChip} from '@/components/cards/CategoryChip';
import {CategoryIconCard} from '@/components/cards/CategoryIconCard';
import {ImageGridCard} from '@/components/cards/ImageGridCard';
import {LogoTile} from '@/components/cards/LogoTile';
import {Rail} from '@/components/lists/Rail';
import {RoundImage} from '@/components/pictures/RoundImage';
import {pictureUrl} from '@/domain/image';
import {picture} from './samples';
import {Show} from './Show';

const dishes = {pizza: 'Pizza', sushi: 'Sushi', 'green-salad': 'Salads and bowls', bread: 'Bread'};
const faces = {woman: 'Ada', 'person-beard': 'Bo Lindqvist', 'woman-curly-hair': 'Chiara Montefiore'};
const row = {flexDirection: 'row'} as const;

const address = (path: string) => pictureUrl(picture(path), '200/200');

export function Tiles() {
  const [chosen, choose] = useState('pizza');
  return (
    <>
      <Show name="CategoryChip">
        <Rail
          data={Object.entries(dishes)}
          keyOf={([icon]) => icon}
          renderItem={([icon, name]) => (
            <CategoryChip
              text={name}
              icon={address(`/icon/${icon}.webp`)}
              isActive={icon === chosen}
              onPress={() => choose(icon)}
            />
          )}
          style={{marginHorizontal: -16}}
        />
      </Show>
      <Show name="CategoryIconCard">
        <View style={row}>
          {Object.entries(dishes).map(([icon, name]) => (
            <View key={icon} style={{flex: 1}}>
              <CategoryIconCard
                data={{name, icon: picture(`/icon/${icon}.${icon === chosen ? 'svg' : 'webp'}`)}}
              />
            </View>
          ))}
        </View>
      </Show>
      <Show name="ImageGridCard">
        <View style={row}>
          {Object.entries(faces).map(([face, name], i) => (
            <ImageGridCard
              key={face}
              cardIndex={i}
              data={{name, avatar: picture(`/face/${face}/rose.webp`)}}
            />
          ))}
        </View>
      </Show>
      <Show name="LogoTile">
        <View style={[row, {marginHorizontal: -16}]}>
          <LogoTile data={{name: 'Oat & Stone', image: picture('/logo/bread/sand.webp')}} />
          <LogoTile data={{translation: [{title: 'A drawing'}], icon: picture('/icon/cherries.svg')}} />
          <LogoTile data={{name: 'A picture that cannot be loaded', image: picture('/broken.webp')}} />
        </View>
      </Show>
      <Show name="RoundImage">
        <View style={[row, {gap: 12}]}>
          <RoundImage img={address('/logo/steaming-bowl/tomato.webp')} />
          <RoundImage size={34} img={address('/logo/bread/sand.webp')} />
          <RoundImage size={34} />
        </View>
      </Show>
    </>
  );
}
