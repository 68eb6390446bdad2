type Emit = (event: string, details: object) => void;

/**
 * Implements the native side of React Native's `WebSocket` with Node's. Only connects to the back-end, not to developer
 * tools.
 */
export function liveSockets(known: string, backEnd: string, emit: Emit) {
  const sockets = new Map<number, WebSocket>();
  let isStopped = false;
  const tell: Emit = (event, details) => {
    if (!isStopped) emit(event, details);
  };
  return {
    module: {
      connect(url: string, _protocols: unknown, _options: unknown, id: number) {
        if (!url.startsWith(known)) return;
        const socket = new WebSocket(url.replace(known, backEnd));
        sockets.set(id, socket);
        socket.addEventListener('open', () => tell('websocketOpen', { id, protocol: socket.protocol }));
        socket.addEventListener('message', ({ data }) => tell('websocketMessage', { id, type: 'text', data }));
        socket.addEventListener('close', ({ code, reason }) => tell('websocketClosed', { id, code, reason }));
      },
      send: (message: string, id: number) => sockets.get(id)?.send(message),
      close: (code: number, reason: string, id: number) => sockets.get(id)?.close(code, reason),
    },
    stop() {
      isStopped = true;
      for (const socket of sockets.values()) socket.close();
    },
  };
}
