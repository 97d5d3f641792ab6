/*
 * Draws one word through the libraries, so that they run as well as load. Libraries holds a stack
 * with the one screen Tabs, which holds the one tab Word. The benchmark waits for the test id
 * "ready" and sets the app's pages against this one in time and script size.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import { initializeApp } from 'firebase/app';
import { getAuth } from 'firebase/auth';
import { getFirestore } from 'firebase/firestore';
import { getStorage } from 'firebase/storage';
import { useAtomValue } from 'jotai';
import { atom } from 'jotai/vanilla';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

// The yardstick of `npm run bench`: the libraries that the app needs for its first screen, and one word.
const firebase = initializeApp({ apiKey: 'none', projectId: 'none', appId: 'none' });
const clients = [getAuth(firebase), getFirestore(firebase), getStorage(firebase)];
const Stack = createNativeStackNavigator();
const Tab = createBottomTabNavigator();
/**
 * The text depends on the clients, so what is drawn makes use of them. The number goes with the
 * array above: with a count other than 3 the word is empty, and the visit waits in vain for
 * "Ready".
 */
const wordAtom = atom(clients.length === 3 ? 'Ready' : '');

function Word() {
  return (
    <Animated.View>
      <Svg width={1} height={1} />
      <Text testID="ready">{useAtomValue(wordAtom)}</Text>
    </Animated.View>
  );
}

function Tabs() {
  return (
    <Tab.Navigator>
      <Tab.Screen name="word" component={Word} />
    </Tab.Navigator>
  );
}

function Libraries() {
  return (
    <GestureHandlerRootView style={{ flex: 1 }}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="tabs" component={Tabs} />
        </Stack.Navigator>
      </NavigationContainer>
    </GestureHandlerRootView>
  );
}

registerRootComponent(Libraries);
