import type { ComponentType } from 'react';
import { Text, View } from 'react-native';

/**
 * Phones side by side, each with one state of what covers a whole screen. Each is a page of its own, named in the
 * address: `?page=modals&state=loading`.
 */
export function phones(states: Record<string, ComponentType>): ComponentType {
  const address = new URLSearchParams(window.location.search);
  const State = states[address.get('state') ?? ''];
  if (State) {
    return () => (
      <View style={{ height: window.innerHeight }}>
        <State />
      </View>
    );
  }
  return () => (
    <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: 24, backgroundColor: '#dfe3e8' }}>
      {Object.keys(states).map((name) => (
        <View key={name} style={{ gap: 8 }}>
          <Text>{name}</Text>
          <iframe
            title={name}
            src={`?page=${address.get('page')}&state=${name}`}
            style={{ width: 390, height: 844, border: 0, borderRadius: 24 }}
          />
        </View>
      ))}
    </View>
  );
}
