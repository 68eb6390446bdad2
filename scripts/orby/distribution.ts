import settings from '#settings';

Object.assign(settings, { DIST: 'app' });
