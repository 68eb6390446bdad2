/*
 * Gives the hooks of react-redux the state and dispatch types of orbyStore.
 */
import { useDispatch, useSelector } from 'react-redux';

import type { OrbyState, orbyStore } from './orbyStore';

export const useOrbySelector = useSelector.withTypes<OrbyState>();
export const useOrbyDispatch = useDispatch.withTypes<typeof orbyStore.dispatch>();
