/*
 * Speaks the server's side of the WebSocket protocol directly on a connection that Node has handed
 * over after an upgrade request. It answers the handshake, then gathers incoming bytes, cuts them
 * into frames and passes texts to the listener. Pings and closing frames are answered here, so the
 * user of the socket sees only texts and the end of the connection.
 */
import { createHash } from 'node:crypto';
import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';

/** The server's end of a WebSocket that carries short texts. */
export type TextSocket = {
  send(text: string): void;
  close(): void;
  /** Breaks the connection without a closing frame. */
  destroy(): void;
  /**
   * There is one listener: a later call replaces the earlier one, and texts that arrive before the
   * first call are dropped.
   */
  onText(listener: (text: string) => void): void;
  onClose(listener: () => void): void;
};

const TEXT = 1;
const CLOSE = 8;
const PING = 9;
const PONG = 10;

/** The handshake's response to the client's key. */
const acceptOf = (key: string) =>
  createHash('sha1').update(`${key}258EAFA5-E914-47DA-95CA-C5AB0DC85B11`).digest('base64');

const MAX_TEXT_LENGTH = 0xffff;

const frameOf = (opcode: number, payload: Buffer) => {
  const { length } = payload;
  // Up to 125 the length fits in one byte. Above that, 126 announces two more bytes: 300 is
  // written as 126, 1, 44, since 1 * 256 + 44 = 300.
  const size = length < 126 ? [length] : [126, length >> 8, length & 0xff];
  return Buffer.concat([Buffer.from([0x80 | opcode, ...size]), payload]);
};

/** Reads the first frame, or returns undefined until all of it has arrived. Clients mask their frames. */
function readFrame(bytes: Buffer) {
  if (bytes.length < 2) return undefined;
  // The top bit of this byte is the mask flag; the other seven are the length.
  const size = bytes[1]! & 0x7f;
  // The payload starts after 2 bytes of header and 4 of mask, or 2 more when the length has its
  // own two bytes.
  const start = size < 126 ? 6 : 8;
  // 127 announces a length of eight bytes, which isn't supported.
  if (size > 126) throw new Error('The frame is too long');
  if (bytes.length < start) return undefined;
  const end = start + (size < 126 ? size : bytes.readUInt16BE(2));
  if (bytes.length < end) return undefined;
  const mask = bytes.subarray(start - 4, start);
  // Each byte is XORed with one of the four mask bytes in turn, so payload byte 5 uses mask byte
  // 1.
  const payload = Buffer.from(bytes.subarray(start, end).map((byte, i) => byte ^ mask[i % 4]!));
  return { opcode: bytes[0]! & 0x0f, payload, rest: bytes.subarray(end) };
}

export function acceptWebSocket({ headers }: IncomingMessage, connection: Duplex): TextSocket {
  // The last item, joined by another line break, gives the empty line that ends the headers.
  connection.write(
    [
      'HTTP/1.1 101 Switching Protocols',
      'Upgrade: websocket',
      'Connection: Upgrade',
      `Sec-WebSocket-Accept: ${acceptOf(headers['sec-websocket-key'] ?? '')}`,
      '\r\n',
    ].join('\r\n'),
  );

  const write = (opcode: number, payload: Buffer) => {
    // After close() the connection is no longer writable, so a late text or pong is dropped
    // instead of causing an error.
    if (connection.writable) connection.write(frameOf(opcode, payload));
  };
  const close = () => {
    write(CLOSE, Buffer.alloc(0));
    connection.end();
  };

  let onText: (text: string) => void = () => {};
  let received: Buffer = Buffer.alloc(0);
  connection.on('data', (bytes: Buffer) => {
    received = Buffer.concat([received, bytes]);
    try {
      // One chunk may hold several frames or only part of one. Whole frames are handled in order,
      // and an unfinished rest waits in "received" for more bytes.
      for (let frame = readFrame(received); frame; frame = readFrame(received)) {
        received = frame.rest;
        if (frame.opcode === TEXT) onText(frame.payload.toString('utf8'));
        if (frame.opcode === PING) write(PONG, frame.payload);
        if (frame.opcode === CLOSE) close();
      }
    } catch {
      connection.destroy();
    }
  });
  // nothing to do: "close" follows
  connection.on('error', () => {});

  return {
    send: (text) => {
      const payload = Buffer.from(text, 'utf8');
      if (payload.length > MAX_TEXT_LENGTH) throw new Error('The text is too long for one frame');
      write(TEXT, payload);
    },
    close,
    destroy: () => connection.destroy(),
    onText: (listener) => {
      onText = listener;
    },
    onClose: (listener) => {
      connection.on('close', listener);
    },
  };
}
