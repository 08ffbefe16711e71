import {StyleSheet, Text, View} from 'react-native';

/** Stands where a screen is still to be built, so that every name can be opened already. */
export function placeholderScreen(name: string) {
  function Placeholder() {
    return (
      <View style={styles.screen}>
        <Text accessibilityRole="header">{name}</Text>
      </View>
    );
  }

  Placeholder.displayName = name;
  return Placeholder;
}

const styles = StyleSheet.create({
  screen: {flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#fff'},
});
