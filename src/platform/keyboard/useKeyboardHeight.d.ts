/** Returns the height that the keyboard covers, in points; 0 while it is closed. */
export declare function useKeyboardHeight(): number;
