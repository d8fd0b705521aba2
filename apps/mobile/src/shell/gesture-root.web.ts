// In a browser the drawer knows no gestures, and their library is a third of the whole app.
export { View as GestureRoot } from 'react-native';
