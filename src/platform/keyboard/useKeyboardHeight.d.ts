/** How much of the screen's foot the keyboard covers, in points; 0 without one. */
export declare function useKeyboardHeight(): number;
