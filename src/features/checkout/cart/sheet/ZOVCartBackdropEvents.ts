/**
 * Names the event of a scene change under one shared key.
 */
export const ZOVCartBackdropEvents = { APP_SCENE_CHANGE: 'app_scene_change' };
