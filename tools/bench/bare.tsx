import {createBottomTabNavigator} from '@react-navigation/bottom-tabs';
import {NavigationContainer, useNavigation} from '@react-navigation/native';
import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {configureStore} from '@reduxjs/toolkit';
import {FlashList} from '@shopify/flash-list';
import {registerRootComponent} from 'expo';
import {Text} from 'react-native';
import {Provider, useSelector} from 'react-redux';

// The benchmark's baseline: the same navigators, store and list as the app, with only rows of text. Any time the app
// takes beyond this is spent in our own code.

const names = Array.from({length: 2000}, (_, row) => `Row ${row + 1}`);
const store = configureStore({reducer: (state: string[] = names) => state});

function Rows() {
  const {navigate} = useNavigation<{navigate: (name: string) => void}>();
  return (
    <FlashList
      data={useSelector((state: string[]) => state)}
      renderItem={({item}) => (
        <Text style={{padding: 20}} onPress={() => navigate('Page')}>
          {item}
        </Text>
      )}
    />
  );
}

const Page = () => <Text style={{padding: 20}}>Nothing else</Text>;

const Stack = createNativeStackNavigator();
const Tabs = createBottomTabNavigator();

const Home = () => (
  <Stack.Navigator>
    <Stack.Screen name="rows" component={Rows} />
    {/* Transparent, so the list stays visible. Once hidden, it would re-measure and render hundreds of rows. */}
    <Stack.Screen name="Page" component={Page} options={{presentation: 'containedTransparentModal'}} />
  </Stack.Navigator>
);

const App = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Tabs.Navigator screenOptions={{headerShown: false}}>
        <Tabs.Screen name="home" component={Home} />
        <Tabs.Screen name="account" component={Rows} />
      </Tabs.Navigator>
    </NavigationContainer>
  </Provider>
);

registerRootComponent(App);
