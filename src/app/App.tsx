import {Text, View} from 'react-native';
import {Provider} from 'react-redux';
import {AppStore} from '@/store/store';

export function App() {
  return (
    <Provider store={AppStore}>
      <View>
        <Text>Hello</Text>
      </View>
    </Provider>
  );
}
