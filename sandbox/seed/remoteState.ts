/*
 * Supplies flags, experiments, configuration and app versions as a new object on each call, so
 * changing one state leaves another untouched.
 */
import type { RemoteState } from '../store/remoteTypes.ts';

/**
 * The first variation is null and thus brings no text; the second has the note in both languages.
 */
export const createRemoteState = (): RemoteState => ({
  flags: {
    'app-maintenance-screen': false,
    'call-action-button': false,
    'ad-page-halvic-block': false,
    paynet: false,
  },
  experiments: {
    'ad-statistics-since-republication-text': {
      key: 'statistics-note',
      hashAttribute: 'user_id',
      variations: [
        null,
        {
          ro: 'Vizualizări de la ultima republicare a anunțului',
          ru: 'Просмотры с последнего поднятия объявления',
        },
      ],
    },
  },
  remoteConfig: { stories: true, show_super_app: true, marketplace_banners: '' },
  versions: {
    store: {
      android: { version: '1.0.0', url: 'https://example.com/store/android' },
      ios: { version: '1.0.0', url: 'https://example.com/store/ios' },
    },
    supported: { android: 1, ios: 1 },
  },
});
