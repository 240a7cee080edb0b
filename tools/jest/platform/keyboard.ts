export {ScrollView as KeyboardScroll} from 'react-native';
