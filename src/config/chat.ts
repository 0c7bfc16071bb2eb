export enum WebSocketState {
  CONNECTING,
  OPEN,
  CLOSING,
  CLOSED,
}

enum WebSocketCloseEventCode {
  PROTOCOL_ERROR = 1002,
  ABNORMAL_CLOSURE = 1006,
}

/** After a close with one of these codes, the chat waits before it reconnects. */
export const abnormalClosureCodes = [
  WebSocketCloseEventCode.PROTOCOL_ERROR,
  WebSocketCloseEventCode.ABNORMAL_CLOSURE,
];

export enum CallStatus {
  MISSED = 'missed',
  FINISHED = 'finished',
  CANCELED = 'canceled',
}
