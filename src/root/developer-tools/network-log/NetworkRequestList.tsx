/*
 * Lists the requests from the log store and lets one at a time unfold. The list holds the id of
 * the open request and tells each row whether it is the one; a row only reports its press. As the
 * store replaces entries when requests end, a pending row changes by itself.
 */
import { useState } from 'react';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { type LoggedRequest, useNetworkLogStore } from './networkLogStore';

/** The logged requests, oldest first. A press shows one whole. */
export function NetworkRequestList() {
  const requests = useNetworkLogStore((state) => state.requests);
  // An id and not a position, because positions shift when the store drops its oldest entry. If
  // the open request itself is dropped, no row matches and none is open.
  const [openId, setOpenId] = useState<number>();
  return (
    <FlatList
      data={requests}
      extraData={openId}
      keyExtractor={({ id }) => String(id)}
      ListEmptyComponent={<Text style={styles.text}>No requests yet.</Text>}
      renderItem={({ item }) => (
        <RequestRow
          request={item}
          isOpen={item.id === openId}
          onPress={() => setOpenId(item.id === openId ? undefined : item.id)}
        />
      )}
      style={styles.list}
    />
  );
}

interface RequestRowProps {
  request: LoggedRequest;
  isOpen: boolean;
  onPress: () => void;
}

/**
 * Draws the summary always and the details only when open, so long bodies of closed rows cost no
 * layout.
 */
function RequestRow({ request, isOpen, onPress }: RequestRowProps) {
  const { method, address, status, durationMs, startedAt } = request;
  // A pending request has not failed. Zero means no answer came, so 0, 404 and 500 turn red, while
  // 200 and 302 do not.
  const hasFailed = status !== undefined && (status === 0 || status >= 400);
  // Zero is falsy and reads as "failed": status 0 after 12 ms gives "failed · 12 ms", status 500
  // gives "500 · 12 ms".
  const outcome = status === undefined ? 'pending' : `${status || 'failed'} · ${durationMs} ms`;
  return (
    <Pressable onPress={onPress} style={styles.row} testID="logged-request">
      <Text style={[styles.text, hasFailed && styles.failed]}>{`${method} ${address}`}</Text>
      <Text style={styles.quiet}>{`${new Date(startedAt).toLocaleTimeString()} · ${outcome}`}</Text>
      {isOpen && <RequestDetails request={request} />}
    </Pressable>
  );
}

/**
 * Shows what the store kept, already shortened and stripped there; an empty body or answer appears
 * as a dash.
 */
const RequestDetails = ({ request: { headers, body, answer } }: { request: LoggedRequest }) => (
  <View style={styles.details}>
    <Text style={styles.quiet}>Headers</Text>
    <Text selectable style={styles.text}>
      {JSON.stringify(headers, null, 2)}
    </Text>
    <Text style={styles.quiet}>Body</Text>
    <Text selectable style={styles.text}>
      {body || '-'}
    </Text>
    <Text style={styles.quiet}>Answer</Text>
    <Text selectable style={styles.text}>
      {answer || '-'}
    </Text>
  </View>
);

/** Dark in both themes. */
const styles = StyleSheet.create({
  list: { backgroundColor: '#121212', flex: 1 },
  row: { borderBottomColor: '#333', borderBottomWidth: 1, gap: 2, padding: 10 },
  details: { gap: 4, paddingTop: 6 },
  text: { color: '#eee', fontSize: 12 },
  quiet: { color: '#999', fontSize: 11 },
  failed: { color: '#ff7b72' },
});
