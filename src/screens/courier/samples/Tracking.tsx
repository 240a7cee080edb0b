/*
 * Renders a form with one text field and hands its content to the `trackingDetail` route when the
 * page's action runs. The text lives in local state and is passed on exactly as typed, so an
 * untouched field passes an empty string.
 */
import {useState} from 'react';
import {Image, View} from 'react-native';
import {LabelledBoxInput} from '@/components/inputs/LabelledBoxInput';
import {Strings} from '@/languages/strings';
import {openRoute} from '@/routing/navigate';
import {ImageMap} from '@/theme/images';
import {SamplePage} from './SamplePage';
import {useSampleStyles} from './styles';

export function Tracking() {
  const {hero, picture} = useSampleStyles();
  const [trackId, setTrackId] = useState('');
  return (
    <SamplePage
      title={Strings.TRACKING}
      action={Strings.TRACK}
      onAction={() => openRoute('trackingDetail', {data: {trackId}})}
    >
      <View style={hero}>
        <Image source={ImageMap.track} resizeMode="contain" style={picture} />
      </View>
      <LabelledBoxInput
        label={Strings.ENTERTRACKID}
        placeholder={Strings.ENTER_HERE}
        value={trackId}
        onChangeText={setTrackId}
        marginBottom={0}
      />
    </SamplePage>
  );
}
