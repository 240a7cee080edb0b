export {ScrollView as KeyboardScroll, View as KeyboardAvoider} from 'react-native';
