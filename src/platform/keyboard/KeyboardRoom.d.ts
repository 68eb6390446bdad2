import type { ReactElement } from 'react';
import type { ViewProps } from 'react-native';

/**
 * A view that ends above the keyboard where the system leaves what is under it covered, and keeps the field in sight that
 * is being typed into.
 */
export function KeyboardRoom(props: ViewProps): ReactElement;
