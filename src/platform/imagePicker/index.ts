import {File} from 'expo-file-system';
import {ImageManipulator, SaveFormat} from 'expo-image-manipulator';
import * as ExpoImagePicker from 'expo-image-picker';
import type {PickedImage, PickOptions, ImagePicker} from './types';

/** The longest side of an uncropped image, in pixels. Enough to look at a damaged item closely. */
const MAX_SIDE = 2000;

/**
 * Scales a cropped image to `croppedWidth`, and any other down to `MAX_SIDE`. A camera photo is around 10 MB, too much to
 * upload on a poor connection.
 */
async function toPickedImage(
  image: ExpoImagePicker.ImagePickerAsset,
  quality: number,
  croppedWidth?: number,
): Promise<PickedImage> {
  const context = ImageManipulator.manipulate(image.uri);
  // Set only one side: iOS crops to a square whatever aspect ratio is requested.
  if (croppedWidth) context.resize({width: croppedWidth});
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

const toPickerOptions = ({width, height, cropping, round, frontCamera}: PickOptions) =>
  ({
    mediaTypes: ['images'],
    allowsEditing: cropping,
    aspect: [width, height],
    shape: round ? 'oval' : 'rectangle',
    cameraType: frontCamera ? ExpoImagePicker.CameraType.front : ExpoImagePicker.CameraType.back,
  }) satisfies ExpoImagePicker.ImagePickerOptions;

const pickWith = (launch: typeof ExpoImagePicker.launchCameraAsync) => async (options: PickOptions) => {
  const image = (await launch(toPickerOptions(options))).assets?.[0];
  return image && toPickedImage(image, options.quality, options.cropping ? options.width : undefined);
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
    for (const image of assets ?? []) images.push(await toPickedImage(image, quality));
    return images;
  },
};
