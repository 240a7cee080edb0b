/*
 * Picks a mocked 6000 × 8000 photo without cropping. Its longer side exceeds the limit of 2000, so
 * only the height is set.
 */
import {imagePicker} from '.';

const mockPicked = {uri: 'file:///photo.heic', width: 6000, height: 8000};
/**
 * The `mock` prefix is required: Jest moves `jest.mock` calls to the top and rejects other outside
 * variables in them.
 */
const mockResize = jest.fn();
jest.mock('expo-image-picker', () => ({
  CameraType: {},
  launchImageLibraryAsync: async () => ({assets: [mockPicked]}),
}));
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {
    manipulate: () => ({
      resize: mockResize,
      renderAsync: async () => ({saveAsync: async () => ({uri: 'file:///scaled.jpg'})}),
    }),
  },
}));

test('scales a huge photo down for the upload, even if it is not cropped', async () => {
  await imagePicker.openPicker({width: 300, height: 400, cropping: false, quality: 0.5});
  expect(mockResize).toHaveBeenCalledWith({height: 2000});
});
