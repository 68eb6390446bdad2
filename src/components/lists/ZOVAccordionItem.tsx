/*
 * Connects the header and the body of one accordion item through a context. The body reports
 * whether it is collapsed, and the header reads that for its accessibility state.
 */
import { createContext, type ReactNode, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

/** Tells a header whether the body of its item is open. */
export const ItemContext = createContext<
  { collapsed: boolean | undefined; setCollapsed: (collapsed: boolean) => void } | undefined
>(undefined);

export interface ZOVAccordionItemProps {
  /** `ZOVAccordionItemHeader` and `ZOVAccordionItemBody`. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function ZOVAccordionItem({ children, style }: ZOVAccordionItemProps) {
  // Undefined until a body has reported.
  const [collapsed, setCollapsed] = useState<boolean>();
  // Keeps the same object until `collapsed` changes, so other renders of the item don't render the
  // context's readers again.
  const item = useMemo(() => ({ collapsed, setCollapsed }), [collapsed]);
  return (
    <ItemContext value={item}>
      <View style={[styles.item, style]}>{children}</View>
    </ItemContext>
  );
}

const styles = StyleSheet.create({ item: { width: '100%', overflow: 'hidden' } });
