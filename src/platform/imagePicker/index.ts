import {File} from 'expo-file-system';
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import * as ExpoImagePicker from 'expo-image-picker';
import type {PickedImage, PickOptions, ImagePicker} from './types';

const DEFAULT_SIZE = {width: 300, height: 400};
const DEFAULT_QUALITY = 0.5;

/** The longest side of an uncropped image, in pixels. Enough to look at a damaged item closely. */
const MAX_SIDE = 2000;

/**
 * Scales a cropped image down to its display size, and any other to `MAX_SIDE`. A camera photo is around 10 MB, too much
 * to upload on a poor connection.
 */
async function toPickedImage(
  image: ExpoImagePicker.ImagePickerAsset,
  {cropping = true, width = DEFAULT_SIZE.width, quality = DEFAULT_QUALITY}: PickOptions,
): Promise<PickedImage> {
  const context = ImageManipulator.manipulate(image.uri);
  // Set only one side: iOS crops to a square whatever aspect ratio is requested.
  if (cropping) context.resize({width});
  else if (Math.max(image.width, image.height) > MAX_SIDE)
    context.resize(image.width > image.height ? {width: MAX_SIDE} : {height: MAX_SIDE});
  const rendered = await context.renderAsync();
  const saved = await rendered.saveAsync({base64: true, compress: quality, format: SaveFormat.JPEG});
  return {
    path: saved.uri,
    filename: image.fileName ?? undefined,
    mime: 'image/jpeg',
    data: saved.base64,
    file: new File(saved.uri), // native `fetch` no longer uploads a file given only its path
  };
}

const toPickerOptions = ({
  width = DEFAULT_SIZE.width,
  height = DEFAULT_SIZE.height,
  cropping = true,
  round,
  frontCamera,
}: PickOptions) =>
  ({
    mediaTypes: ['images'],
    allowsEditing: cropping,
    aspect: [width, height],
    shape: round ? 'oval' : 'rectangle',
    cameraType: frontCamera ? ExpoImagePicker.CameraType.front : ExpoImagePicker.CameraType.back,
  }) satisfies ExpoImagePicker.ImagePickerOptions;

const pickWith = (launch: typeof ExpoImagePicker.launchCameraAsync) => async (options: PickOptions) => {
  const image = (await launch(toPickerOptions(options))).assets?.[0];
  return image && toPickedImage(image, options);
};

export const imagePicker: ImagePicker = {
  openCamera: pickWith(ExpoImagePicker.launchCameraAsync),
  openPicker: pickWith(ExpoImagePicker.launchImageLibraryAsync),
  async openPickerMultiple({quality}) {
    const {assets} = await ExpoImagePicker.launchImageLibraryAsync({
      mediaTypes: ['images'],
      allowsMultipleSelection: true,
    });
    const images: PickedImage[] = [];
    // One at a time, because each decoded photo takes tens of megabytes.
    for (const image of assets ?? []) images.push(await toPickedImage(image, {cropping: false, quality}));
    return images;
  },
};
