export {ScrollView as KeyboardScroll, View as AboveKeyboard} from 'react-native';
