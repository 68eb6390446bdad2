import '@/partner-sdk/entry/OrbyEntry';
import '@/partner-sdk/home/HomePage';

// Imported by tests that open the programme from the app: on a busy machine its code takes longer to load than a test
// waits for a text.
