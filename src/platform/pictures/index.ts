import {File} from 'expo-file-system';
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import * as ImagePicker from 'expo-image-picker';
import type {PickedImage, PickOptions, Pictures} from './types';

const FRAME = {width: 300, height: 400};
const QUALITY = 0.5;

/**
 * A cropped picture is made as small as it will be shown: a phone's camera gives some ten megabytes, which a bad
 * network never gets through.
 */
async function picked(
  result: ImagePicker.ImagePickerResult,
  {cropping = true, width = FRAME.width, quality = QUALITY}: PickOptions,
): Promise<PickedImage | undefined> {
  const image = result.assets?.[0];
  if (!image) return undefined;
  const original = ImageManipulator.manipulate(image.uri);
  // The width alone: iPhones crop to a square, whatever is asked.
  const drawn = await (cropping ? original.resize({width}) : original).renderAsync();
  const saved = await drawn.saveAsync({base64: true, compress: quality, format: SaveFormat.JPEG});
  return {
    path: saved.uri,
    filename: image.fileName ?? undefined,
    mime: 'image/jpeg',
    data: saved.base64,
    file: new File(saved.uri), // phones no longer send what a path alone names
  };
}

const asked = ({width = FRAME.width, height = FRAME.height, cropping = true, round}: PickOptions) =>
  ({
    mediaTypes: ['images'],
    allowsEditing: cropping,
    aspect: [width, height],
    shape: round ? 'oval' : 'rectangle',
  }) satisfies ImagePicker.ImagePickerOptions;

export const pictures: Pictures = {
  camera: async options => picked(await ImagePicker.launchCameraAsync(asked(options)), options),
  gallery: async options => picked(await ImagePicker.launchImageLibraryAsync(asked(options)), options),
};
