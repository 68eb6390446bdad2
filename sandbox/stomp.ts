/*
 * Pushes JSON values to browsers through STOMP frames carried by SockJS connections. Incoming text
 * is cut into frames, and these edit one list of subscriptions; publishing reads that list and
 * writes a MESSAGE frame for each match. Both the list and the set of open connections live inside
 * one channel and are tidied when a connection closes. Nothing is reachable until the channel is
 * attached to an HTTP server.
 */
import type { Server } from 'node:http';

import sockjs, { type Connection } from 'sockjs';

export interface LiveChannel {
  /** Sends a value as JSON to the topic's subscribers. Returns their number. */
  publish(topic: string, value: unknown): number;
  /** Topics with subscribers. */
  topics(): string[];
  attach(server: Server): void;
  close(): void;
}

interface Subscription {
  readonly connection: Connection;
  readonly id: string;
  readonly topic: string;
}

function write(connection: Connection, command: string, headers: Record<string, string>, body = '') {
  const lines = Object.entries(headers).map(([name, value]) => `${name}:${value}`);
  connection.write([command, ...lines, '', `${body}\0`].join('\n'));
}

/** A STOMP broker over SockJS. Clients only subscribe; they can't send messages. */
export function createLiveChannel(prefix: string): LiveChannel {
  let subscriptions: Subscription[] = [];
  const connections = new Set<Connection>();

  function receive(connection: Connection, frame: string) {
    const [command, ...lines] = frame.trimStart().split('\n\n', 1)[0]!.split(/\r?\n/);
    // Splits at the first colon only, since a value may contain more: "destination:/a:b" gives
    // "destination" and "/a:b". The empty third item is ignored by fromEntries.
    const headers = Object.fromEntries(lines.map((line) => line.split(/:(.*)/s)));
    const { id = '', destination: topic = '', receipt } = headers;
    if (command === 'CONNECT' || command === 'STOMP') write(connection, 'CONNECTED', { version: '1.2' });
    if (command === 'SUBSCRIBE') subscriptions.push({ connection, id, topic });
    if (command === 'UNSUBSCRIBE') {
      // Clients choose their ids, so two connections may use the same one; only the pair
      // identifies a subscription.
      subscriptions = subscriptions.filter((one) => one.connection !== connection || one.id !== id);
    }
    // Comes after the subscription change, which the receipt confirms, and before the close, after
    // which it couldn't be sent.
    if (receipt) write(connection, 'RECEIPT', { 'receipt-id': receipt });
    if (command === 'DISCONNECT') connection.close();
  }

  const broker = sockjs.createServer({ prefix, log: () => {} });
  broker.on('connection', (connection) => {
    connections.add(connection);
    connection.on('data', (text) => {
      for (const frame of text.split('\0')) if (frame.trim()) receive(connection, frame);
    });
    connection.on('close', () => {
      connections.delete(connection);
      subscriptions = subscriptions.filter((one) => one.connection !== connection);
    });
  });

  return {
    publish(topic, value) {
      // Topics must match exactly. A client that subscribed twice gets two messages and counts
      // twice.
      const listeners = subscriptions.filter((one) => one.topic === topic);
      for (const { connection, id } of listeners) {
        const headers = { subscription: id, destination: topic, 'message-id': crypto.randomUUID() };
        write(connection, 'MESSAGE', headers, JSON.stringify(value));
      }
      return listeners.length;
    },
    topics: () => [...new Set(subscriptions.map(({ topic }) => topic))],
    attach: (server) => void broker.installHandlers(server),
    close() {
      for (const connection of connections) connection.destroy();
    },
  };
}
