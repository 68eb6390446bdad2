/*
 * Tells whether a vertical scroll position is within 20 of the content's end.
 */
import type { NativeScrollEvent } from 'react-native';

const NEAR_THE_END = 20;

/**
 * Content of 2000 in a view of 800 counts from 1180 on.
 */
export const isScrolledToEnd = ({ layoutMeasurement, contentOffset, contentSize }: NativeScrollEvent) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_THE_END;
