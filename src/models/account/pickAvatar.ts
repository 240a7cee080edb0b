import {pickImage} from '@/models/pictures/cameraHandler';

/** Lets the user take or pick a portrait. Resolves to the image as Base64, or to undefined if there is none. */
export const pickAvatar = async (): Promise<string | undefined> => (await pickImage({round: true}))?.data;
