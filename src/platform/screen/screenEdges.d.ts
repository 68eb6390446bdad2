/** Safe area insets at the app's start, in points: bars, notches and rounded corners. */
export declare const screenEdges: { readonly top: number; readonly bottom: number; readonly statusBar: number };
