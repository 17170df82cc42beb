/*
 * Draws a button over the app that opens a list of the cached queries with their state. The list
 * is mounted only while open, so a closed inspector does not listen to the cache.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useReducer, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';

/** For developers: what the cache holds, and a press to fetch an entry anew. */
export function QueryInspector() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={styles.frame} pointerEvents="box-none">
      {isOpen && <QueryList />}
      <Pressable style={styles.button} onPress={() => setIsOpen(!isOpen)}>
        <Text style={styles.text}>{isOpen ? 'Close' : 'Queries'}</Text>
      </Pressable>
    </View>
  );
}

function QueryList() {
  const client = useQueryClient();
  // The count itself is never read; raising it makes the list draw again from the cache.
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  // The cache may report a change while another component is drawing, when React allows no state
  // update here; the timeout puts it off. The returned function ends the subscription.
  useEffect(() => client.getQueryCache().subscribe(() => setTimeout(redraw)), [client]);

  // Keys match by their beginning unless `exact` is set, so a press could otherwise fetch other
  // entries too.
  return (
    <ScrollView style={styles.list}>
      {client
        .getQueryCache()
        .getAll()
        .map((query) => (
          <Text
            key={query.queryHash}
            style={styles.text}
            onPress={() => client.refetchQueries({ queryKey: query.queryKey, exact: true })}
          >
            {`${query.queryHash} ${query.state.status}, ${query.state.fetchStatus}, ${query.getObserversCount()} in use`}
          </Text>
        ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  frame: { position: 'absolute', bottom: 80, left: 8, right: 8 },
  list: { maxHeight: 320, padding: 8, backgroundColor: '#000d' },
  button: { alignSelf: 'flex-start', padding: 8, backgroundColor: '#000d' },
  text: { color: '#fff', fontSize: 12, lineHeight: 18 },
});
