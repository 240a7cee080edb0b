import * as ImagePicker from 'expo-image-picker';
import type {Photos} from './types';

const portrait: ImagePicker.ImagePickerOptions = {
  mediaTypes: 'images',
  allowsEditing: true,
  aspect: [3, 4],
  shape: 'oval',
  quality: 0.5,
  base64: true,
};

export const photos: Photos = {
  async portrait(from) {
    const open = from === 'camera' ? ImagePicker.launchCameraAsync : ImagePicker.launchImageLibraryAsync;
    const {assets} = await open(portrait);
    return assets?.[0]?.base64 ?? undefined;
  },
};
