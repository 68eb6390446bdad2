// What the pages of the partner programme share. For looking a name up; code inside the app takes the file itself.
export {};
