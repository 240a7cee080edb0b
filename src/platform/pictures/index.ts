import * as ImagePicker from 'expo-image-picker';
import type {PickedImage, PickOptions, Pictures} from './types';

// The library brings its own browser version, so this one file serves both.
const asked = ({width = 300, height = 400, cropping = true, quality = 0.5}: PickOptions) =>
  ({
    mediaTypes: ['images'],
    allowsEditing: cropping,
    aspect: [width, height],
    quality,
    base64: true,
  }) satisfies ImagePicker.ImagePickerOptions;

function picked(result: ImagePicker.ImagePickerResult): PickedImage | undefined {
  const image = result.assets?.[0];
  if (!image) return undefined;
  return {
    path: image.uri,
    filename: image.fileName ?? undefined,
    mime: image.mimeType,
    data: image.base64 ?? undefined,
  };
}

export const pictures: Pictures = {
  camera: async options => picked(await ImagePicker.launchCameraAsync(asked(options))),
  gallery: async options => picked(await ImagePicker.launchImageLibraryAsync(asked(options))),
};
